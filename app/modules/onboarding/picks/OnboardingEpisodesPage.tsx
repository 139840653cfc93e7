/*
 * Lists the picked shows with sliders for season and episode. The picks live in welcome.shows in
 * the store: on opening, loadSeasons fetches those without seasons and puts them back there with
 * the progress they had, and each slider change is dispatched there too. The list gets no data
 * until the load is ready or each show has its seasons, since the sliders build on them.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {FadeInRight} from 'react-native-reanimated';
import {TLContainer} from '#/app/components/ui/container';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {useHeader} from '#/app/components/ui/headers';
import {List} from '#/app/components/ui/list';
import {ImageShowPoster, ThumborImage} from '#/app/components/ui/picture';
import {getString} from '#/app/i18n';
import {ProgressSliders} from '#/app/modules/shows/ProgressSliders';
import {endOf} from '#/app/modules/shows/watched';
import type {ScreenProps} from '#/app/services/routes';
import {saveProgress} from '#/app/session/onboardingProgress';
import {AppStore, useSelector} from '#/app/store';
import {attempt} from '#/app/store/handle';
import type {PickedShow} from '#/app/store/slices/welcome';
import {useLoad} from '#/app/store/useLoad';
import {Colors} from '#/app/theme/colors';
import {MARGIN, readableColumn, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {byFollowers} from '#/sdk/movies/selectors';
import {NextButton, NextButtonRoom} from '../NextButton';

/** The member says how far they are with each picked show. */
export function OnboardingEpisodesPage({navigation}: ScreenProps<'OnboardingEpisodesPage'>) {
  useHeader({title: getString('Onboarding.progress.title')});
  const shows = useSelector(({welcome}) => welcome.shows);
  const load = useLoad(loadSeasons, []);
  // Either is enough. A refused show never gets its seasons, so only the finished load lets the
  // list appear, while on a return with all seasons in the store there is nothing to wait for.
  const isKnown = load.state === 'ready' || shows.every(hasSeasons);
  const [isSliding, setIsSliding] = useState(false);
  function next() {
    saveProgress('WelcomeMoviesSeenPage');
    navigation.navigate('WelcomeMoviesSeenPage');
  }
  // The shows are copied before sorting because sort() works in place and the array belongs to the
  // store. The button shrinks away while a slider is moving.
  return (
    <TLContainer hideTabBar style={styles.page} testID="OnboardingView_addEpisodes">
      <List
        data={isKnown ? [...shows].sort(byFollowers) : undefined}
        load={load}
        footer={<NextButtonRoom />}
        contentStyle={styles.list}
        renderItem={(show, index) => <ProgressRow show={show} index={index} onSlide={setIsSliding} />}
      />
      <NextButton isShown={!isSliding} onPress={next} testID="OnboardingView_addEpisodes_confirmButton" />
    </TLContainer>
  );
}

const hasSeasons = ({seasons_details}: PickedShow) => seasons_details !== undefined;

/** Short lists don't say which seasons a show has. */
async function loadSeasons() {
  // Shows whose seasons are in the store already aren't fetched again. With none missing, the
  // result below is true at once.
  const missing = AppStore.getState().welcome.shows.filter(show => !hasSeasons(show));
  const loaded = await Promise.all(missing.map(loadSeasonsOf));
  // A single show that failed makes the whole result undefined, though the others are in the store
  // by then.
  return loaded.every(Boolean) || undefined;
}

/**
 * Gives something truthy when the show is settled: stored, refused by the service, or dropped
 * meanwhile. Only a call with neither answer nor refusal gives false.
 */
async function loadSeasonsOf({id: showId, season, episode, completed}: PickedShow) {
  const {answer, refusal} = await attempt('shows').doFetchShow({showId});
  const [show] = answer?.payload.shows ?? [];
  // One that the service has no more mustn't hide the others.
  if (!show) return Boolean(answer ?? refusal);
  // The member may have gone back and dropped it.
  if (!AppStore.getState().welcome.shows.some(({id}) => id === showId)) return true;
  // A completed show can get its last season and episode only now, as endOf() needs the fetched
  // show. The progress is spread after the show below, so that it wins over fields of the same
  // name.
  const progress = completed ? endOf(show) : {season, episode};
  return AppStore.dispatch({type: 'WELCOME_ADD_SHOW', payload: {...show, ...progress, completed}});
}

interface ProgressRowProps {
  show: PickedShow;
  index: number;
  onSlide: (isSliding: boolean) => void;
}

function ProgressRow({show, index, onSlide}: ProgressRowProps) {
  // A fresh pick stands at season 1, episode 0, and goes to the sliders as 0 and 0. Season 2,
  // episode 0 is passed on unchanged.
  const {id, title, images, season, episode} = show;
  // Nothing was said yet.
  const isNew = season === 1 && episode === 0;
  const posterSize = useWindow().isWide ? {width: 110, height: 165} : {width: 80, height: 120};
  const poster = {...posterSize, style: styles.poster};
  // The first eight rows come in one after the other: row 0 waits 60 ms, row 7 waits 480. Later
  // rows have no entrance, or their delay would grow with the index.
  return (
    <AnimatedEntryView
      entering={index < ROWS_IN_SIGHT ? FadeInRight.duration(200).delay(60 * (index + 1)) : undefined}
      style={styles.row}
      testID={`OnboardingView_addEpisodes_show_${index}`}
    >
      <ThumborImage
        source={images?.poster ?? show.poster}
        label={title}
        fallback={<ImageShowPoster id={id} title={title} {...posterSize} />}
        {...poster}
      />
      <ProgressSliders
        show={show}
        progress={isNew ? {season: 0, episode: 0} : {season, episode}}
        onSlide={onSlide}
        onChange={progress =>
          void AppStore.dispatch({type: 'WELCOME_CHANGE_EPISODE', payload: {id, ...progress}})
        }
        testIDs={{
          code: `OnboardingView_addEpisodes_show_${index}_code`,
          season: `show_slider_${index}`,
          episode: `episode_slider_${index}`,
        }}
      />
    </AnimatedEntryView>
  );
}

/** The others are scrolled to. */
const ROWS_IN_SIGHT = 8;

const styles = StyleSheet.create({
  page: {backgroundColor: Colors.darkBackground},
  list: {...readableColumn, paddingTop: MARGIN},
  row: {flexDirection: 'row', gap: MARGIN, paddingHorizontal: MARGIN, paddingBottom: 1.5 * MARGIN},
  poster: {borderRadius: Corners.medium},
});
