/*
 * Shows a touchable row with the episode that comes next for the member, and how many are left or
 * when it is out. The episode comes from the store and the number left from the show's user, and
 * without either of them nothing is drawn. A touch leads to the episode's page, or back to it if
 * the member came from there.
 */
import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {Icon} from '#/app/components/ui/icon';
import {ImageEpisodeBanner} from '#/app/components/ui/picture';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {isDateInFuture, mediumDate, readableNumber} from '#/app/services/format';
import {useOpen} from '#/app/services/navigation';
import type {Routes} from '#/app/services/routes';
import {useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail, TextLabel} from '#/app/theme/typography';
import {getNextEpisode} from '#/sdk/shows/selectors';
import type {Show} from '#/sdk/shows/types';

/**
 * The show may still be partial, so each field that is needed is checked before use.
 */
interface NextEpisodeProps {
  show: Partial<Show>;
  from: Routes['ShowPagePage']['from'];
}

/** The episode where the member goes on. Nothing shows if they have watched all that is out. */
export function NextEpisode({show, from}: NextEpisodeProps) {
  const navigation = useNavigation();
  const open = useOpen();
  const {id: showId, status, user} = show;
  const next = useSelector(state => getNextEpisode(state, {showId}));
  const {remaining} = user ?? {};
  // Compared with undefined because 0 left is a valid count that has to get through to the next
  // lines. Someone who doesn't follow the show has no count and stops here.
  if (!showId || !next?.id || remaining === undefined) return null;
  if (status === 'Continuing' && remaining === 0 && isDateInFuture(next.date)) return null;
  // With 3 left this reads "3" and the words for it; with 0 it is the episode's date.
  const left =
    remaining > 0
      ? `${readableNumber(remaining)} ${getString('EpisodesList.remaining.ep.to.watch')}`
      : mediumDate(next.date);
  // A missing code or an empty left drops out together with its space, so neither stray blanks nor
  // empty parentheses remain.
  const detail = [next.code, left && `(${left})`].filter(Boolean).join(' ');
  const {id, title} = next;
  function visit() {
    // Going back avoids a second copy of the same episode's page on top of the first. The 0 is
    // there for the type alone, since a missing showId has already returned above.
    if (from?.kind === 'episode' && from.id === id) navigation.goBack();
    else open?.('EpisodePagePage', {id, title, from: {kind: 'show', id: showId ?? 0}});
  }
  return (
    <OpacityTouchable
      label={`${getString('Show.next.episode')}: ${detail}`}
      disabled={!open}
      onPress={visit}
      style={styles.row}
    >
      {/* It may give away what happens. */}
      <ImageEpisodeBanner id={id} width={80} height={45} blurRadius={20} style={styles.picture} />
      <View style={styles.texts}>
        <TextLabel>{getString('Show.next.episode')}</TextLabel>
        <TextDetail>{detail}</TextDetail>
      </View>
      {open && <Icon name="chevronRight" size={20} color={Colors.greyText} />}
    </OpacityTouchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: MARGIN,
    padding: 8,
    paddingRight: 12,
    borderRadius: Corners.medium,
    backgroundColor: Colors.empty,
  },
  picture: {borderRadius: Corners.small},
  texts: {flex: 1, gap: 2},
});
