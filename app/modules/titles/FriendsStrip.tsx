/*
 * Sums up in one line which friends watch a title, with their avatars beside the text, and draws
 * nothing when there are none. The kind of title and `isToWatch` choose the translation key, and
 * the number of friends chooses its singular or plural form. The avatars and the text share one
 * handler, which passes the same friends on to the full list.
 */
import {StyleSheet, View} from 'react-native';
import {Avatars} from '#/app/components/ui/avatars';
import {Icon} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getLanguage, getString, type TranslationKey} from '#/app/i18n';
import {counted, plural} from '#/app/services/format';
import {useOpen} from '#/app/services/navigation';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextBody, TextPart} from '#/app/theme/typography';
import type {Friend} from '#/sdk/shows/types';
import type {TitleRef} from './titleRef';

interface FriendsStripProps {
  of: TitleRef;
  friends?: readonly Friend[];
  /** They haven't watched the movie yet. */
  isToWatch?: boolean;
}

const actions = {
  show: 'Show.friends.action',
  watched: 'Episode.friends.action',
  toWatch: 'Episode.friends.want.to.watch.action',
} as const;

/** Which friends watch a title, in one line that leads to all of them. */
export function FriendsStrip({of: {kind, id}, friends = [], isToWatch = false}: FriendsStripProps) {
  // Stands before the return for an empty list because React needs the same hooks in each render.
  const open = useOpen();
  if (friends.length === 0) return null;
  // A show has a single text, whatever `isToWatch` says. The flag counts only for the other kinds.
  const key = actions[kind === 'show' ? 'show' : isToWatch ? 'toWatch' : 'watched'];
  const count = friends.length;
  // One friend takes the bare key, more take its `.plural` twin: three friends of a show give
  // `Show.friends.action.plural`. The cast silences the type check, so a key added to `actions`
  // needs a plural text too.
  const action = getString(count === 1 ? key : (`${key}.plural` as TranslationKey));
  // The German texts are whole sentences. No number stands before the others, so any above one is the same.
  const who = getLanguage() === 'de' ? '' : plural('Feed.friend.type', Math.min(count, 2));
  const title = getString('Show.friends');
  const mediaData = {friends, wantToWatchAction: isToWatch};
  const openAll =
    open && (() => open('ShowWrapperPage', {id, wrapperType: kind, title, mediaType: 'friends', mediaData}));
  return (
    <View style={styles.strip}>
      <Avatars friends={friends} onMore={openAll} />
      <OpacityTouchable
        label={`${counted('Feed.friend.type', count)} ${action.trim()}`}
        disabled={!open}
        onPress={openAll}
        style={styles.text}
      >
        <TextBody moreStyle={styles.words}>
          <TextPart font="medium">{who}</TextPart>
          {action}
        </TextBody>
        {open && <Icon name="chevronRight" size={16} color={Colors.greyText} />}
      </OpacityTouchable>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: MARGIN},
  text: {flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 48},
  words: {flex: 1},
});
