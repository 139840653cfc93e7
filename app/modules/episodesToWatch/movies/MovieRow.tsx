/*
 * Draws one movie of the list from its record in the store, with poster, tick, details and
 * options. The member's status decides which tick is shown, whether the row counts as done and
 * what the options offer. Ticking announces the movie as watched first and then sends the mark,
 * taking the announcement back if that fails. Platforms and options open in sheets that share one
 * state, so one at most is open.
 */
import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {BottomActionSheet, type SheetAction} from '#/app/components/ui/actionSheet';
import {ImageMoviePoster} from '#/app/components/ui/picture';
import {WatchedCheckBox} from '#/app/components/ui/watchedCheckBox';
import {getString} from '#/app/i18n';
import {isDateInFuture, isDateValid} from '#/app/services/format';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {TextDetail, TextName} from '#/app/theme/typography';
import type {Movie} from '#/sdk/movies/types';
import {addMovie} from '../../movies/actions';
import {lengthAndGenres} from '../../titles/lengthAndGenres';
import {PlatformLinks, PlatformLinksSheet} from '../../titles/PlatformLinks';
import {DateAndRating, dateOf} from '../DateAndRating';
import {
  NotWanted,
  OptionsButton,
  POSTER_HEIGHT,
  POSTER_WIDTH,
  PosterButton,
  RowFrame,
  useNameLines,
  useStripRoom,
} from '../RowFrame';
import {announceWatched} from '../WatchedBox';

export function MovieRow({movieId}: {movieId: number}) {
  const movie = useSelector(({movies}) => movies[movieId]);
  const navigation = useNavigation();
  const lines = useNameLines();
  const room = useStripRoom();
  // Undefined until a sheet is first asked for, so an untouched row mounts neither of them.
  const [sheet, setSheet] = useState<{name: 'options' | 'platforms'; isOpen: boolean}>();
  if (!movie) return null;

  const {title, release_date, notes, platform_links = [], platforms_svod = [], user} = movie;
  const friends = user?.friends_watched ?? [];
  const open = () => navigation.navigate('MoviePagePage', {movieId, title});
  // Keeps the name and changes `isOpen` alone, so the sheet stays mounted and is told to close
  // instead of vanishing at once.
  const close = () => setSheet(sheet && {...sheet, isOpen: false});
  // A movie outside the account counts as -1, whatever status its record carries. Below, 0 gives
  // an empty box, 1 a ticked one, and -1 or anything above 1 the sign for not wanted.
  const status = user?.in_account ? user.status : -1;
  // A missing or unreadable date counts as not out, and then a movie with status 0 or 1 has no box
  // at all.
  const isOut = isDateValid(release_date) && !isDateInFuture(release_date);

  // The checkbox gets the outcome as a promise of true or false.
  async function watch() {
    const takeBack = announceWatched({type: 'movie', id: movieId, title});
    // An undefined result is taken as a failed mark.
    const isMarked = (await addMovie(movieId, 'watched')) !== undefined;
    if (!isMarked) takeBack();
    return isMarked;
  }
  return (
    <RowFrame
      label={[title, dateOf(release_date), lengthAndGenres(movie)].filter(Boolean).join(', ')}
      onPress={open}
      isDone={status !== 0}
      poster={
        <PosterButton
          title={title}
          hasPlatforms={platform_links.length > 0}
          toPlatforms={() => setSheet({name: 'platforms', isOpen: true})}
          toPage={open}
        >
          <ImageMoviePoster id={movieId} title={title} width={POSTER_WIDTH} height={POSTER_HEIGHT} />
        </PosterButton>
      }
      tick={
        status > 1 || status < 0 ? (
          <NotWanted />
        ) : (
          isOut && (
            <WatchedCheckBox
              label={`${getString('Movie.add.seen')}: ${title}`}
              of={movieId}
              isChecked={status === 1}
              onPress={watch}
            />
          )
        )
      }
      details={
        <>
          <DateAndRating date={release_date} mean={notes?.mean} />
          <TextDetail numberOfLines={lines}>{lengthAndGenres(movie)}</TextDetail>
        </>
      }
      bottom={
        <>
          <PlatformLinks
            links={platforms_svod.map(({name, link_url}) => ({platform: name, link: link_url}))}
            friends={friends}
            room={room}
          />
          <OptionsButton of={title} onPress={() => setSheet({name: 'options', isOpen: true})} />
          {sheet?.name === 'platforms' && (
            <PlatformLinksSheet isOpen={sheet.isOpen} links={platform_links} onClose={close} />
          )}
          {sheet?.name === 'options' && (
            <BottomActionSheet isOpen={sheet.isOpen} items={optionsOf(movie)} onClose={close} />
          )}
        </>
      }
    >
      <TextName color={Colors.lightText} numberOfLines={lines}>
        {title}
      </TextName>
    </RowFrame>
  );
}

/**
 * Status 0 offers both removing and refusing, 1 refusing alone, and 2 nothing, as it is refused
 * already. A movie without member data can be refused too.
 */
function optionsOf({id, user}: Movie): SheetAction[] {
  const remove: SheetAction = {
    name: getString('Movie.delete.notSeen'),
    icon: 'minus',
    onPress: () => void handle('movies').doRemoveMovie({movieId: id}),
  };
  // Unlike a tick, refusing makes no announcement, so there is nothing to take back.
  const refuse: SheetAction = {
    name: getString('Movie.add.wontSee'),
    icon: 'eyeOff',
    destructive: true,
    onPress: () => void addMovie(id, 'notInterested'),
  };
  return [...(user?.status === 0 ? [remove] : []), ...(user?.status === 2 ? [] : [refuse])];
}
