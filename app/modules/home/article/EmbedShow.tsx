/*
 * Draws a show's card inside an article, with its facts, where to watch it and a button to follow
 * it. The loader settles which show is meant, by id or by looking up the slug, and fetches it if
 * the store's record lacks a description or the user's part. The component then reads the store by
 * that id, so the card follows later changes there, such as the show being followed.
 */
import {StyleSheet, View} from 'react-native';
import {Button} from '#/app/components/ui/buttons';
import {ImageShowPoster} from '#/app/components/ui/picture';
import {formatString, getString} from '#/app/i18n';
import {capitalize, counted, readableDuration, readableTotalDuration} from '#/app/services/format';
import {findShow} from '#/app/services/links';
import {usePush} from '#/app/services/navigation';
import {pickAsVisitor} from '#/app/session/onboardingProgress';
import {AppStore, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {Colors} from '#/app/theme/colors';
import {countSeasons} from '#/sdk/shows/seasons';
import {getShow} from '#/sdk/shows/selectors';
import type {Show} from '#/sdk/shows/types';
import {PlatformButton} from '../../titles/ActionBar';
import {EmbedCard, EmbedPlaceholder} from './EmbedCard';

/** Lists bring less of it than the card tells, and those of others not whether the member follows it. */
const isWhole = ({description, user}: Partial<Show>) => description !== undefined && user !== undefined;

/** The card of a show in an article. It takes no room if the show isn't found. */
export function EmbedShow({id, slug}: {id?: number; slug?: string}) {
  // Without a result the id from the props is used, or 0. A show given by id can thus be drawn
  // from a partial record during a failed load's aftermath, while one given by slug has no id
  // until the lookup ends.
  const {state, result: showId = id ?? 0} = useLoad(async () => {
    const showId = id ?? (await findShow(slug))?.id ?? 0;
    // The store is read here rather than through the selector below, because a slug's id is known
    // only after the await. An id of 0 counts as known, so nothing is fetched for it.
    const isKnown = showId === 0 || isWhole(getShow(AppStore.getState(), {showId}));
    return isKnown || (await handle('shows').doFetchShow({showId})) ? showId : undefined;
  }, [id, slug]);
  const show = useSelector(state => getShow(state, {showId}));
  const push = usePush();
  if (!isWhole(show) && state === 'loading') return <EmbedPlaceholder />;
  if (show.id === undefined) return null;
  const {title = ''} = show;
  return (
    <EmbedCard
      id={showId}
      title={title}
      Poster={ImageShowPoster}
      rating={show.notes?.mean}
      date={Number(show.creation) ? `${show.creation}` : undefined}
      facts={factsOf(show)}
      text={show.description?.trimEnd()}
      numberOfLines={8}
      link={formatString('Comment.visit.page.text', getString('Feed.show.type'))}
      onPress={() => push('ShowPagePage', {showId, title})}
      actions={<Actions showId={showId} show={show} />}
    />
  );
}

/** "3 seasons, 24 episodes", its genres, and how long it takes. */
function factsOf(show: Partial<Show>): string[] {
  const {episodes, genres = {}, length} = show;
  // A missing or unreadable number of episodes becomes 0, which the checks below leave out.
  const [seasonCount, episodeCount] = [countSeasons(show), Number(episodes) || 0];
  const counts = [
    seasonCount > 0 && counted('Feed.season.type', seasonCount),
    episodeCount > 0 && counted('Feed.episode.type', episodeCount),
  ];
  // The total is one episode's length times their number: a length of 45 and 24 episodes give
  // 1080. A duration of "-" drops out below together with its label.
  const durations = [
    [getString('Show.time.info.title'), readableDuration(length)],
    [getString('Show.total.time.info.title'), readableTotalDuration(Number(length) * episodeCount)],
  ];
  // A lone season without episodes tells nothing, so its count is left blank; one season with 10
  // episodes shows both. EmbedCard filters out the blank entries.
  return [
    episodeCount > 0 || seasonCount > 1 ? counts.filter(Boolean).join(', ') : '',
    capitalize(Object.values(genres).slice(0, 3).join(', ')),
    ...durations.flatMap(([label, duration]) => (duration === '-' ? [] : `${label} ${duration}`)),
  ];
}

/** Where to watch the show, and to follow it. */
function Actions({showId, show}: {showId: number; show: Partial<Show>}) {
  const {platforms, user} = show;
  const isSignedIn = useSelector(state => Boolean(state.user.token));
  // A visitor's pick carries the show itself, and showId comes after the spread so that it
  // overrides the record's own id.
  const follow = () =>
    isSignedIn
      ? handle('shows').doAddShow({showId})
      : pickAsVisitor({type: 'WELCOME_ADD_SHOW', payload: {...show, id: showId} as Show});
  const offers = platforms?.svods ?? [];
  // Here null means that the member doesn't follow the show, while undefined means that it isn't
  // known yet. Only null brings the button, so without offers the row goes away in both other
  // cases.
  if (offers.length === 0 && user !== null) return null;
  return (
    <View style={styles.actions}>
      {offers.map(offer => (
        <PlatformButton key={offer.id} offer={offer} />
      ))}
      {user === null && (
        <Button
          title={getString('Show.add')}
          icon="plus"
          leftIcon
          backgroundColor={Colors.darkNavBar}
          onPress={follow}
          style={styles.follow}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  actions: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12},
  follow: {minHeight: 36, marginBottom: 0, marginLeft: 'auto'},
});
