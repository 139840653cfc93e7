/*
 * Shows a drawer with a strip of pages: the live radio first, then up to ten recorded broadcasts.
 * The posts are read from the store, and a request goes out only if it has none for the radio's
 * category; the request itself is used just for its loading state. Pressing the live page starts
 * the player, and pressing a broadcast pushes its post's page. Either way the drawer is closed a
 * moment later through the callback that both kinds of page receive.
 */
import {StyleSheet, View} from 'react-native';
import {PagedStrip} from '#/app/components/ui/pagedStrip';
import {ThumborImage} from '#/app/components/ui/picture';
import {ActivitySpinner} from '#/app/components/ui/spinner';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {readDate} from '#/app/i18n/dates';
import {usePush} from '#/app/services/navigation';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail, TextLabel, TextName, TextSmall} from '#/app/theme/typography';
import {getBlogCategoryPosts} from '#/sdk/blog/selectors';
import type {Post} from '#/sdk/blog/types';
import {displayPlayer} from '../player/displayPlayer';
import {TLRadioInfo} from '../player/tracks';
import {postExtras, postTitle} from './posts';

/** The blog's category of the radio, which speaks French. */
const RADIO = 1455;
/**
 * Below the 15 posts that are requested, which leaves room for those that isPodcast drops. The
 * filter has to run before the cut: with 4 of 15 posts dropped, 11 remain and 10 are shown.
 */
const MOST = 10;
/** The page or the player is in view by then. */
const PAUSE = 300;

/**
 * A post needs a podcast address and must not be marked as live. Live sound has its own page at
 * the head of the strip.
 */
const isPodcast = (post: Post) => {
  const {podcast_url, podcast_is_live} = postExtras(post);
  return Boolean(podcast_url) && !podcast_is_live;
};

/** The latest broadcasts, one to a page. The live radio lies one swipe before them. */
export function RadioDrawer({onClose}: {onClose: () => void}) {
  const posts = useSelector(state => getBlogCategoryPosts(state, {categoryId: RADIO}));
  // Any posts already in the store make the || stop at true, so nothing is requested, even if none
  // of them is a podcast.
  const load = useLoad(
    async () =>
      posts.length > 0 ||
      handle('blog').doFetchBlogCategoryPosts({page: 1, lang: 'fr', categoryId: RADIO, limit: 15}),
    [],
  );
  const podcasts = posts.filter(isPodcast).slice(0, MOST);
  // Handed to both kinds of page as onOpen, which they call right after starting the player or
  // pushing the page. The drawer thus stays for another 300 ms, covering the change.
  const closeSoon = () => void setTimeout(onClose, PAUSE);
  // The undefined entry at the head of the data stands for the live radio, which is why the key
  // falls back to 'live'. With podcasts the strip starts at index 1, the latest broadcast, and
  // without them at 0. Keying the strip by their number mounts it anew when they arrive, so that
  // it takes the new starting page. The spinner needs both an empty list and a running load; once
  // loading ends with no podcasts, the live page stands alone.
  return (
    <View style={styles.drawer}>
      <TextLabel moreStyle={styles.heading}>{getString('Radio.last.shows')}</TextLabel>
      {podcasts.length === 0 && load.state === 'loading' ? (
        <ActivitySpinner big />
      ) : (
        <PagedStrip
          key={podcasts.length}
          data={[undefined, ...podcasts]}
          keyOf={post => post?.id ?? 'live'}
          first={podcasts.length > 0 ? 1 : 0}
          renderItem={post =>
            post ? <Podcast post={post} onOpen={closeSoon} /> : <LiveRadio onOpen={closeSoon} />
          }
        />
      )}
    </View>
  );
}

function LiveRadio({onOpen}: {onOpen: () => void}) {
  const radio = TLRadioInfo();
  function play() {
    // The spread comes first, so autoplay is true whatever the radio's info holds.
    void displayPlayer(true, {...radio, autoplay: true});
    onOpen();
  }
  return (
    <OpacityTouchable label={getString('Blog.podcast.button.live')} onPress={play} style={styles.row}>
      <Cover source={radio.podcastImageURL} />
      <View style={styles.words}>
        <TextName numberOfLines={1} color={Colors.lightText}>
          {radio.title}
        </TextName>
        <View style={styles.live}>
          <View style={styles.dot} />
          <TextSmall color={Colors.text}>{getString('Radio.live').toUpperCase()}</TextSmall>
        </View>
      </View>
    </OpacityTouchable>
  );
}

function Podcast({post, onOpen}: {post: Post; onOpen: () => void}) {
  const push = usePush();
  const {podcast_title, podcast_picture} = postExtras(post);
  const radio = TLRadioInfo();
  // The format tells the parser how the post's date is written. The row then shows a two-digit day
  // and the month's first three letters in capitals, so "février" becomes "FÉV".
  const date = readDate(post.date, 'YYYY-MM-DDTHH:mm:ss');
  function open() {
    push('HomeWPPostPage', {refId: post.id, post, broadcastDrawer: true, autoplay: true});
    onOpen();
  }
  return (
    <OpacityTouchable label={postTitle(post)} accessibilityRole="link" onPress={open} style={styles.row}>
      <View style={styles.date}>
        <TextName>{date.format('DD')}</TextName>
        <TextSmall color={Colors.text}>{date.format('MMMM').slice(0, 3).toUpperCase()}</TextSmall>
      </View>
      <Cover source={podcast_picture ?? radio.podcastImageURL} />
      <View style={styles.words}>
        <TextName numberOfLines={1} color={Colors.lightText}>
          {podcast_title ?? `${radio.title} - Podcast`}
        </TextName>
        <TextDetail numberOfLines={1}>{postTitle(post)}</TextDetail>
      </View>
    </OpacityTouchable>
  );
}

const Cover = ({source}: {source?: string}) => (
  <ThumborImage source={source} width={SIZE} height={SIZE} style={styles.cover} />
);

const SIZE = 44;

const styles = StyleSheet.create({
  drawer: {gap: MARGIN / 2, paddingVertical: MARGIN / 2, backgroundColor: Colors.darkGrey},
  heading: {paddingHorizontal: MARGIN},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, height: 62},
  date: {alignItems: 'center'},
  words: {flex: 1, gap: 2},
  live: {flexDirection: 'row', alignItems: 'center', gap: 6},
  dot: {width: 8, height: 8, borderRadius: Corners.round, backgroundColor: Colors.excluded},
  cover: {borderRadius: Corners.medium},
});
