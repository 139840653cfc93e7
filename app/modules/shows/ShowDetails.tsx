/*
 * Draws the facts about a show: its rating, a line of figures, its makers, a table of details and
 * the description. `ShowDetails` picks the season's rating when it is given a season and the
 * show's otherwise; the rest is about the show in both cases. The parts work on a record that may
 * be incomplete, so missing numbers become 0 and missing texts stay undefined.
 */
import {StyleSheet, View} from 'react-native';
import {getString, type TranslationKey} from '#/app/i18n';
import {
  capitalize,
  counted,
  plural,
  readableDuration,
  readableMediumNumber,
  readableTotalDuration,
} from '#/app/services/format';
import {useOpen} from '#/app/services/navigation';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextBody, TextPart} from '#/app/theme/typography';
import {countSeasons} from '#/sdk/shows/seasons';
import type {Season, Show, ShowStatus} from '#/sdk/shows/types';
import {Description} from '../titles/Description';
import {type InfoLine, InfoLines} from '../titles/InfoLines';
import {RatingsRow} from '../titles/RatingsRow';
import {isOut} from './watched';

interface ShowDetailsProps {
  /**
   * May be known in part. Nothing is drawn while `user` is undefined, that is, until the member's
   * own part has come; a `user` of null is an answer and does draw the details.
   */
  show: Partial<Show>;
  /** On its own page, it is the season that is rated. */
  season?: Season;
}

/** What there is to know about a show: how it is liked, how long it is, who makes it, what it is about. */
export const ShowDetails = ({show, season}: ShowDetailsProps) =>
  show.user !== undefined && (
    <View style={styles.details}>
      {season ? <SeasonRating showId={show.id} season={season} /> : <ShowRating show={show} />}
      <Figures show={show} />
      <View>
        <Showrunners people={show.showrunners} />
        <InfoLines lines={linesOf(show)} />
      </View>
      <Description>{show.description}</Description>
    </View>
  );

/** Only members who follow the show can rate it. Until they have begun, the stars of all members lead there. */
function ShowRating({show: {id: showId = 0, notes, user}}: Pick<ShowDetailsProps, 'show'>) {
  // A status of 0 and a note of 0 both count as not begun. Progress of 12 without a note is
  // enough, and so is a note without progress.
  const hasBegun = Boolean(user?.status || user?.note);
  // An undefined rating and a rating of 0 differ: the first is for members who haven't begun, the
  // second for those who have and gave no note yet. Without a `user`, or before the show is out
  // for them, there is no `onRate`.
  return (
    <RatingsRow
      mean={notes?.mean ?? 0}
      rating={hasBegun ? (user?.note ?? 0) : undefined}
      question={getString('Modal.rating.show.title')}
      onRate={user && isOut(user) ? note => void handle('shows').doRateShow({showId, note}) : undefined}
    />
  );
}

/**
 * For a season, `seen` decides both whether the member's own note is passed and whether they can
 * give one.
 */
function SeasonRating({showId = 0, season}: {showId?: number; season: Season}) {
  const {number, seen, notes} = season;
  const rate = (note: number) => void handle('shows').doRateSeason({showId, season: number, note});
  return (
    <RatingsRow
      mean={notes?.mean ?? 0}
      rating={seen ? (notes?.user ?? 0) : undefined}
      question={getString('Modal.rating.season.title')}
      onRate={seen ? rate : undefined}
    />
  );
}

function Figures({show}: Pick<ShowDetailsProps, 'show'>) {
  // `Number` lets the comparisons below work on counts that come as text. A missing count is 0, so
  // its figure is left out.
  const followers = Number(show.followers ?? 0);
  const seasons = countSeasons(show);
  const episodes = Number(show.episodes ?? 0);
  // Entries that don't apply are false and are filtered out below. A single season is worth a
  // mention beside the number of episodes: 1 season and 8 episodes show both, but 1 season with no
  // episodes shows neither. From 2 seasons on they are shown in any case.
  const figures = [
    Number(show.creation) > 0 && String(show.creation),
    followers > 0 && `${readableMediumNumber(followers)} ${plural('Show.fans', followers)}`,
    seasons > (episodes > 0 ? 0 : 1) && counted('Feed.season.type', seasons),
    episodes > 0 && counted('Feed.episode.type', episodes),
  ];
  // Each stays in one line.
  const whole = figures.filter(Boolean).map(figure => String(figure).replaceAll(' ', '\u00a0'));
  // The spaces within a figure were made unbreakable, while those around the dots are plain, so a
  // narrow line breaks between two figures.
  return <TextBody>{whole.join('  ·  ')}</TextBody>;
}

function Showrunners({people = []}: {people?: Show['showrunners']}) {
  const open = useOpen();
  // Comes after `useOpen`, since hooks must run on every render.
  if (people.length === 0) return null;
  // The comma stands in the outer part and the name in an inner one, so the name alone is the
  // link. When `open` is undefined, the names are plain text without role, colour or press.
  return (
    <TextBody color={Colors.greyText} moreStyle={styles.line}>
      {`${getString('Show.showrunner.info.title')}\u2002`}
      {people.map(({id, name, picture}, index) => (
        <TextPart key={id} color={Colors.text}>
          {index > 0 && ', '}
          <TextPart
            role={open && 'link'}
            color={open && Colors.lightText}
            onPress={
              open &&
              (() =>
                open('ActorPage', {
                  title: name,
                  actor: {person_id: id, actor: name, picture},
                  isShowrunner: true,
                }))
            }
          >
            {name}
          </TextPart>
        </TextPart>
      ))}
    </TextBody>
  );
}

/**
 * Being a `Record` of `ShowStatus`, it won't compile if a status is added to the type and not
 * here.
 */
const statuses: Record<ShowStatus, [text: TranslationKey, color: string]> = {
  Continuing: ['Show.status.continuing', Colors.lightGreen],
  'In Production': ['Show.status.production', Colors.lightGreen],
  Pilot: ['Show.status.pilot', Colors.lightGreen],
  'On Hiatus': ['Show.status.standby', Colors.orange],
  Planned: ['Show.status.planned', Colors.orange],
  Canceled: ['Show.status.canceled', Colors.lightRed],
  Ended: ['Show.status.ended', Colors.lightRed],
};

function linesOf({
  genres = {},
  network,
  length,
  episodes,
  status,
  title,
  ...show
}: Partial<Show>): InfoLine[] {
  const names = Object.values(genres);
  // Turns a lone dash into undefined, so that it isn't passed on as a value.
  const known = (text: string) => (text === '-' ? undefined : text);
  // A status that is missing, or not in the table, leaves both text and colour undefined.
  const [text, color] = (status && statuses[status]) || [];
  // Undefined if it equals the title. The last two lines depend on it: when the titles differ, one
  // gives the original and the other the title in use; when they are equal, neither has a value.
  const original = show.original_title === title ? undefined : show.original_title;
  // Every line is returned with its label, also when its value is undefined or empty. The total
  // time is the length of an episode times their number: 45 and 10 give 450, and a missing factor
  // makes it 0.
  return [
    [plural('Show.genre.info.title', names.length), capitalize(names.join(', '))],
    [getString('Show.channel.info.title'), network],
    [getString('Show.time.info.title'), known(readableDuration(length))],
    [
      getString('Show.total.time.info.title'),
      known(readableTotalDuration(Number(length ?? 0) * Number(episodes ?? 0))),
    ],
    [getString('Show.status.info.title'), text && getString(text), color],
    [getString('Movie.original.title'), original],
    [getString('Show.otherTitle.text'), original && title],
  ];
}

const styles = StyleSheet.create({
  details: {gap: 14, paddingHorizontal: MARGIN},
  line: {marginBottom: 4},
});
