import {StyleSheet} from 'react-native';
import {WebView} from 'react-native-webview';
import {hear, pageOf} from './markup';
import type {WebPageProps} from './types';

export type * from './types';

/** A page of the web within one of the app's. It fills what it stands in, and doesn't scroll by itself. */
export function WebPage(props: WebPageProps) {
  const {label, source, onLink} = props;
  const isMarkup = 'markup' in source;
  return (
    <WebView
      source={isMarkup ? {html: pageOf(source.markup), baseUrl: source.site} : {uri: source.address}}
      onMessage={({nativeEvent}) => hear(nativeEvent.data, props)}
      // Links in frames of the markup don't reach its script. Android doesn't say what was touched, but the markup itself
      // goes nowhere.
      onShouldStartLoadWithRequest={({url, isTopFrame}) => {
        const isOwn =
          !isMarkup || !isTopFrame || url.startsWith('about:') || url === new URL(source.site).href;
        if (!isOwn) onLink?.(url);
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
