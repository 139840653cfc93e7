import {type ReactNode, useState} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {Overlay} from '../overlay';
import {LossContext} from '../picture';
import {OpacityTouchable} from '../touchable';
import {ImageModal} from './ImageModal';

interface ZoomImageViewerProps {
  /** Of what the picture shows. */
  label: string;
  /** Addresses of the full pictures: this one, and all that can be reached from it by swiping. */
  original: string;
  allOriginals?: readonly string[];
  /** Names the file that is shared: "show-12". */
  id: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The picture in its place. */
  children: ReactNode;
}

/** A picture that opens on the whole window, where it can be looked at closely. What stands in for a lost one doesn't. */
export function ZoomImageViewer({label, original, allOriginals = [], id, ...props}: ZoomImageViewerProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [lost, setLost] = useState<string>();
  const close = () => setIsOpen(false);
  return (
    <>
      <OpacityTouchable
        label={label}
        accessibilityRole="imagebutton"
        onPress={() => setIsOpen(true)}
        activeOpacity={1}
        disabled={props.disabled || lost === original}
        style={props.style}
      >
        <LossContext value={() => setLost(original)}>{props.children}</LossContext>
      </OpacityTouchable>
      {isOpen && (
        <Overlay label={label} onBack={close}>
          <ImageModal pictures={startingWith(original, allOriginals)} id={id} label={label} onClose={close} />
        </Overlay>
      )}
    </>
  );
}

/** The gallery turned so that the touched picture comes first, then those after it, then those before it. */
function startingWith(first: string, all: readonly string[]): string[] {
  const place = all.indexOf(first);
  return place < 0 ? [first] : [...all.slice(place), ...all.slice(0, place)];
}
