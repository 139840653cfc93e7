import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ActivitySpinner} from '#/app/components/ui/spinner';
import {WebPage} from '#/app/platform/webPage';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {Colors} from '#/app/theme/colors';
import type {Post} from '#/sdk/blog/types';
import {postTitle} from '../posts';
import type {Block} from './blocks';
import {openLink} from './openLink';

type PostBlock = Extract<Block, {kind: 'post'}>;

/** The script makes cards of tweets. Until it has loaded, and for all others, the text stands as it is. */
const pageOf = (html: string) => `
  <meta name="twitter:widgets:theme" content="dark">
  <style>
    body {font: 15px/1.5 system-ui, sans-serif; color: ${Colors.text}; overflow-wrap: anywhere}
    a {color: ${Colors.lightText}}
    blockquote {margin: 0 !important; min-width: 0 !important}
  </style>
  ${html}
  <script async src="${DeviceConfig.getTweetScriptUrl()}" charset="utf-8"></script>`;

/** The rows of a long article come and go, and must be as high again as they were. */
const heights = new WeakMap<PostBlock, number>();

/** A tweet or the like, in a small page of its own. */
export function SocialPost({block, post}: {block: PostBlock; post: Post}) {
  const [height, setHeight] = useState(heights.get(block));
  function grow(next: number) {
    heights.set(block, next);
    setHeight(next);
  }
  return (
    <View style={[styles.post, {height: height ?? 200}]}>
      <WebPage
        label={postTitle(post)}
        source={{markup: pageOf(block.html), site: DeviceConfig.getSiteHost()}}
        onHeight={grow}
        // The script of another company may have put the link there.
        onLink={link => void openLink(link, post.link, false)}
      />
      {height === undefined && (
        <View style={styles.waiting}>
          <ActivitySpinner />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  post: {marginVertical: 12},
  waiting: {position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center'},
});
