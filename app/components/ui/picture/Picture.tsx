import {createContext, type ReactNode, use, useEffect, useEffectEvent, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Image, type ImageProps} from '#/app/platform/image';
import {ConnectivityMonitor} from '#/app/services/connectivity';
import {useEvent} from '#/app/services/events';
import {Colors} from '#/app/theme/colors';

export interface PictureProps {
  /** The size is reserved before the picture has loaded, and if it fails. */
  width: number;
  height: number;
  /** For screen readers. Without it, the picture is an ornament. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  /** Stands in for a picture that can't be loaded. */
  fallback?: ReactNode;
  onFail?: () => void;
  /** Told the picture's own size. */
  onLoad?: (size: {width: number; height: number}) => void;
  blurRadius?: number;
  contentFit?: ImageProps['contentFit'];
  testID?: string;
  /** Lie over the picture. */
  children?: ReactNode;
}

interface Source {
  source: string | null | undefined;
  edition?: ImageProps['edition'];
  /** A small version, shown while the picture loads. */
  preview?: string;
  /** How often to try. */
  tries?: number;
}

/** Tells the viewer around a picture that it can't be loaded. */
export const LossContext = createContext<(() => void) | undefined>(undefined);

/** The base of all pictures. */
export function Picture({source, edition, preview, tries = 2, ...props}: PictureProps & Source) {
  const {width, height, label = '', style, fallback, onFail, blurRadius = 0, contentFit = 'cover'} = props;
  const [failed, setFailed] = useState({source, times: 0, isOffline: false});
  const times = failed.source === source ? failed.times : 0;
  const isLost = !source || times >= tries;
  /** Nobody knows yet whether there is one. */
  const isAwaited = isLost && times > 0 && failed.isOffline;

  const tellOpener = use(LossContext);
  const giveUp = useEffectEvent(() => {
    onFail?.();
    tellOpener?.();
  });
  useEffect(() => {
    if (isLost && !isAwaited) giveUp();
  }, [isLost, isAwaited]);

  return (
    <View style={[styles.place, {width, height}, style]}>
      {isLost ? (
        fallback
      ) : (
        <Image
          // Only a fresh view tries again.
          key={times}
          source={source}
          edition={edition}
          preview={preview}
          contentFit={contentFit}
          blurRadius={blurRadius}
          label={label}
          onLoad={size => props.onLoad?.(size)}
          onError={() => setFailed({source, times: times + 1, isOffline: ConnectivityMonitor.isOffline()})}
          testID={props.testID}
        />
      )}
      {isAwaited && <Awaited onOnline={() => setFailed({source, times: 0, isOffline: false})} />}
      {props.children}
    </View>
  );
}

/** Asks again when the connection is back. Of hundreds of pictures, only those that wait listen. */
function Awaited({onOnline}: {onOnline: () => void}) {
  useEvent('hideConnectionBanner', onOnline);
  return null;
}

const styles = StyleSheet.create({
  place: {overflow: 'hidden', backgroundColor: Colors.darkGrey},
});
