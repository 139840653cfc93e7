import {useRef} from 'react';
import {AccessibilityInfo, StyleSheet} from 'react-native';
import {WebView} from 'react-native-webview';
import {hear, pageOf} from './markup';
import type {WebPageProps} from './types';

export type * from './types';

/** In milliseconds: how long after a touch a link may come from it. */
const SOON = 1000;

/** A page of the web within one of the app's. It fills what it stands in, and doesn't scroll by itself. */
export function WebPage(props: WebPageProps) {
  const {label, source, onLink} = props;
  const isMarkup = 'markup' in source;
  /** By a clock that nobody sets. */
  const touchedAt = useRef(Number.NEGATIVE_INFINITY);

  /** Any script in the page can send a link or try to leave, so each touch opens one at most. */
  async function open(link: string) {
    const isTouched = performance.now() - touchedAt.current < SOON;
    touchedAt.current = Number.NEGATIVE_INFINITY;
    // Screen readers press links without a touch.
    if (isTouched || (await AccessibilityInfo.isScreenReaderEnabled())) onLink?.(link);
  }
  return (
    <WebView
      source={isMarkup ? {html: pageOf(source.markup), baseUrl: source.site} : {uri: source.address}}
      onMessage={({nativeEvent}) => hear(nativeEvent.data, {...props, onLink: open})}
      onTouchEnd={() => {
        touchedAt.current = performance.now();
      }}
      // Links in frames of the markup don't reach its script. Android doesn't say what was touched, but the markup
      // itself goes nowhere.
      onShouldStartLoadWithRequest={({url, isTopFrame}) => {
        const isOwn =
          !isMarkup || isTopFrame === false || url.startsWith('about:') || url === new URL(source.site).href;
        if (!isOwn) void open(url);
        return isOwn;
      }}
      setSupportMultipleWindows={false}
      originWhitelist={['*']}
      scrollEnabled={!isMarkup}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      accessibilityLabel={label}
      style={styles.clear}
    />
  );
}

const styles = StyleSheet.create({clear: {backgroundColor: 'transparent'}});
