import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {BottomActionSheet, type SheetAction} from '#/app/components/ui/actionSheet';
import {Avatars} from '#/app/components/ui/avatars';
import {ImageMoviePoster} from '#/app/components/ui/picture';
import {WatchedCheckBox} from '#/app/components/ui/watchedCheckBox';
import {getString} from '#/app/i18n';
import {events} from '#/app/services/events';
import {capitalize, isDateInFuture, isDateValid, readableDuration} from '#/app/services/format';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {TextDetail, TextName} from '#/app/theme/typography';
import type {Movie} from '#/sdk/movies/types';
import {addMovie, countMovieDown} from '../../movies/actions';
import {PlatformLinks, PlatformLinksSheet} from '../../shows/PlatformLinks';
import {DateAndNote, dateOf} from '../DateAndNote';
import {OptionsButton, POSTER_HEIGHT, POSTER_WIDTH, PosterButton, RowFrame, useNameLines} from '../RowFrame';
import {announceWatched} from '../WatchedBox';

export function MovieRow({movieId}: {movieId: number}) {
  const movie = useSelector(({movies}) => movies[movieId]);
  const navigation = useNavigation();
  const lines = useNameLines();
  const [sheet, setSheet] = useState<'options' | 'platforms'>();
  if (!movie) return null;

  const {title, release_date, notes, platform_links = [], platforms_svod = [], user} = movie;
  const friends = user?.friends_watched ?? [];
  const open = () => navigation.navigate('MoviePagePage', {movieId, title});
  const close = () => setSheet(undefined);
  const isOut = isDateValid(release_date) && !isDateInFuture(release_date);

  async function watch() {
    const takeBack = announceWatched({type: 'movie', id: movieId, title});
    const isMarked = await leaveList(() => addMovie(movieId, 'watched'));
    if (isMarked) setTimeout(() => events.emit('refreshFeedEvent'), 300);
    else takeBack();
  }
  return (
    <RowFrame
      label={[title, dateOf(release_date), lengthAndGenres(movie)].filter(Boolean).join(', ')}
      onPress={open}
      poster={
        <PosterButton
          hasPlatforms={platform_links.length > 0}
          toPlatforms={() => setSheet('platforms')}
          toPage={open}
        >
          <ImageMoviePoster id={movieId} title={title} width={POSTER_WIDTH} height={POSTER_HEIGHT} />
        </PosterButton>
      }
      tick={
        isOut && (
          <WatchedCheckBox label={`${getString('Movie.add.seen')}: ${title}`} of={movieId} onPress={watch} />
        )
      }
      bottom={
        <>
          <PlatformLinks
            links={platforms_svod.map(({name, link_url}) => ({platform: name, link: link_url}))}
            hasFriends={friends.length > 0}
          />
          <Avatars friends={friends} />
          <OptionsButton of={title} onPress={() => setSheet('options')} />
          <PlatformLinksSheet isOpen={sheet === 'platforms'} links={platform_links} onClose={close} />
          <BottomActionSheet isOpen={sheet === 'options'} items={optionsOf(movie)} onClose={close} />
        </>
      }
    >
      <View style={styles.lines}>
        <TextName color={Colors.lightText} numberOfLines={lines}>
          {title}
        </TextName>
        <DateAndNote date={release_date} mean={notes?.mean} />
        <TextDetail numberOfLines={lines}>{lengthAndGenres(movie)}</TextDetail>
      </View>
    </RowFrame>
  );
}

function lengthAndGenres({length, genres = []}: Movie): string {
  const parts = [
    Number(length) > 0 && readableDuration(length, 'seconds', true),
    capitalize(genres.filter(Boolean).join(', ')),
  ];
  return parts.filter(Boolean).join('\u00a0-\u00a0');
}

function optionsOf({id, user}: Movie): SheetAction[] {
  const status = Number(user?.status);
  // The sheet goes with its row, which therefore stays until the sheet has slid out.
  const leaveBy = (change: () => Promise<unknown>) => () => void setTimeout(leaveList, 250, change);
  const remove = {
    name: getString('Movie.delete.notSeen'),
    textColor: Colors.darkNavBar,
    onPress: leaveBy(() => handle('movies').doRemoveMovie({movieId: id})),
  };
  const refuse = {
    name: getString('Movie.add.wontSee'),
    destructive: true,
    onPress: leaveBy(() => addMovie(id, 'notInterested')),
  };
  return [...(status === 0 ? [remove] : []), ...(status === 2 ? [] : [refuse])];
}

/** The movie leaves the list by itself, and the counter with it, unless the service refuses. */
async function leaveList(change: () => Promise<unknown>): Promise<boolean> {
  void countMovieDown();
  const isChanged = (await change()) !== undefined;
  if (!isChanged) void countMovieDown(-1);
  return isChanged;
}

// A touch on them is one on the row.
const styles = StyleSheet.create({lines: {gap: 3, pointerEvents: 'none'}});
