import {type ReactNode, useState} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {Overlay} from '../overlay';
import {LossContext} from '../picture';
import {OpacityTouchable} from '../touchable';
import {ImageModal} from './ImageModal';

interface ZoomImageViewerProps {
  /** Of what the picture shows. */
  label: string;
  /** The address of the full-size picture. */
  original: string;
  /** Of all that can be swiped to, asked for when it opens. */
  allOriginals?: () => readonly string[];
  /** Names the file that is shared: "show-12". */
  id: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The picture in its place. */
  children: ReactNode;
}

/** A picture that opens full screen. Fallbacks for missing pictures don't. */
export function ZoomImageViewer({label, original, allOriginals, id, ...props}: ZoomImageViewerProps) {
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
          <ImageModal
            pictures={startingWith(original, allOriginals?.())}
            id={id}
            label={label}
            onClose={close}
          />
        </Overlay>
      )}
    </>
  );
}

/** The gallery rotated so that the touched picture is first. */
function startingWith(first: string, all: readonly string[] = []): string[] {
  const place = all.indexOf(first);
  return place < 0 ? [first] : [...all.slice(place), ...all.slice(0, place)];
}
