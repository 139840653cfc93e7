/*
 * Shows who plays in a title, as a strip of portraits that leads to the full list and to each
 * actor's page. `CastSection` reads the cast from the store through `getCast` and offers
 * `fetchCast` to `useSection` while there is none. `Portrait` draws one person with both names,
 * and its `Face` tries one picture after another until an icon is left.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Icon} from '#/app/components/ui/icon';
import {PagedStrip} from '#/app/components/ui/pagedStrip';
import {ImageCharacter, ImagePerson, ThumborImage} from '#/app/components/ui/picture';
import {useNamedGrid} from '#/app/components/ui/poster';
import {TitledSection} from '#/app/components/ui/titledSection';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {useOpen} from '#/app/services/navigation';
import {type RootState, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail, TextLabel} from '#/app/theme/typography';
import {NO_RECORDS} from '#/sdk/core/records';
import {getMovieCharacters} from '#/sdk/movies/selectors';
import {getCharacters, getEpisode} from '#/sdk/shows/selectors';
import type {Character} from '#/sdk/shows/types';
import {useSection} from './TitlePage';
import type {TitleRef} from './titleRef';

/** The cast of a title. An episode brings its own. */
export function getCast(state: RootState, {kind, id}: TitleRef): readonly Character[] {
  if (kind === 'movie') return getMovieCharacters(state, {movieId: id});
  const cached =
    kind === 'show' ? getCharacters(state, {showId: id}) : getEpisode(state, {episodeId: id})?.characters;
  // The shared empty list stays the same object between calls. A new `[]` each time would look
  // like a change to `useSelector` and draw the section again.
  return cached ?? NO_RECORDS;
}

/**
 * Whatever is not a show is fetched as a movie, so an episode's id must not get here.
 * `CastSection` sees to that.
 */
const fetchCast = ({kind, id}: TitleRef): Promise<unknown> =>
  kind === 'show'
    ? handle('shows').doFetchShowCharacters({showId: id})
    : handle('movies').doFetchMovieCharacters({movieId: id});

const MOST_SHOWN = 16;

export function CastSection({of}: {of: TitleRef}) {
  const cast = useSelector(state => getCast(state, of));
  const {columns} = useNamedGrid();
  const open = useOpen();
  // Has to stand before the early return: hooks must run in the same order on every render, and
  // the empty section is the one that needs its cast fetched.
  useSection(cast.length, [of.id], cast.length === 0 && of.kind !== 'episode' && (() => fetchCast(of)));
  if (cast.length === 0) return null;
  const title = getString('Show.actors');
  const params = {id: of.id, wrapperType: of.kind, mediaType: 'characters', title} as const;
  // A cast of 15 passes 0 as its count, since the strip shows them all; from 16 on the real number
  // is passed, though the strip ends at 16.
  return (
    <TitledSection
      title={title}
      count={cast.length >= MOST_SHOWN ? cast.length : 0}
      onMore={open && (() => open('ShowWrapperPage', params))}
    >
      <PagedStrip
        data={cast.slice(0, MOST_SHOWN)}
        columns={columns}
        renderItem={character => <Portrait character={character} kind={of.kind} />}
      />
    </TitledSection>
  );
}

interface PortraitProps {
  character: Character;
  kind: TitleRef['kind'];
  /** Room for long names. */
  isInList?: boolean;
}

/**
 * The text "invalid" can come in place of a name and is treated as none.
 */
const nameOf = (name?: string) => (name === 'invalid' ? undefined : name);

/** Somebody who plays, and whom they play. */
export function Portrait({character, kind, isInList}: PortraitProps) {
  const {width: size} = useNamedGrid();
  const open = useOpen();
  const [actor, role] = [nameOf(character.actor), nameOf(character.name)];
  const {person_id} = character;
  // Without a person's id there is no page to open, and the portrait becomes plain text. The id is
  // put in again after the spread because its check only narrows the type of the local constant.
  const openActor =
    open && person_id ? () => open('ActorPage', {actor: {...character, person_id}, title: actor}) : undefined;
  // The label leaves out a missing name, so no stray comma is read out.
  return (
    <OpacityTouchable
      label={[actor, role].filter(Boolean).join(', ')}
      accessibilityRole={openActor ? 'button' : 'text'}
      disabled={!openActor}
      onPress={openActor}
      style={styles.cell}
    >
      <Face character={character} kind={kind} size={size} />
      {actor && (
        <TextLabel textAlign="center" numberOfLines={2}>
          {actor}
        </TextLabel>
      )}
      {role && (
        <TextDetail textAlign="center" numberOfLines={isInList ? 3 : 1}>
          {role}
        </TextDetail>
      )}
    </OpacityTouchable>
  );
}

/** Their picture in this role or, if there is none, their own. */
function Face({character, kind, size}: Omit<PortraitProps, 'isInList'> & {size: number}) {
  const {id, picture, person_id} = character;
  // Set once the picture in the role has failed to load.
  const [isLost, setIsLost] = useState(false);
  const place = {width: size, height: size, style: styles.round};
  const nobody = (
    <View style={styles.nobody}>
      <Icon name="profile" size={size / 2.5} color={Colors.greyText} />
    </View>
  );
  // The second attempt, the person's own picture, has no `onFail`, so a failure here ends at the
  // icon. Without a person's id this step is skipped, and the first picture's fallback shows the
  // same icon.
  if (isLost && person_id) return <ImagePerson id={Number(person_id)} fallback={nobody} {...place} />;
  const first = {...place, fallback: nobody, onFail: () => setIsLost(true)};
  if (picture) return <ThumborImage source={picture} {...first} />;
  // Only movies have a media type of their own here; characters of an episode are looked up as
  // those of a show.
  return <ImageCharacter id={id} mediaType={kind === 'movie' ? 'movie' : 'show'} {...first} />;
}

const styles = StyleSheet.create({
  cell: {alignItems: 'center', gap: 2},
  round: {marginBottom: 6, borderRadius: Corners.round},
  nobody: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
