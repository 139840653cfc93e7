import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {FadeInRight} from 'react-native-reanimated';
import {TLContainer} from '#/app/components/ui/container';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {useHeader} from '#/app/components/ui/headers';
import {List} from '#/app/components/ui/list';
import {ImageShowPoster, ThumborImage} from '#/app/components/ui/picture';
import {Slider} from '#/app/components/ui/slider';
import {getString} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import type {ScreenProps} from '#/app/services/routes';
import {AppStore, useSelector} from '#/app/store';
import type {PickedShow} from '#/app/store/slices/welcome';
import {Colors} from '#/app/theme/colors';
import {MARGIN, readableColumn} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextBody, TextHeading} from '#/app/theme/typography';
import {byFollowers} from '#/sdk/movies/selectors';
import {NextButton, nextButtonSpace} from '../NextButton';
import {saveProgress} from '../progress';
import {codeOf, episodesOf, seasonsOf} from './watched';

/** The member says how far they are with each picked show. */
export function OnboardingEpisodesPage({navigation}: ScreenProps<'OnboardingEpisodesPage'>) {
  useHeader({title: getString('Onboarding.progress.title')});
  const shows = useSelector(({welcome}) => welcome.shows);
  const [isSliding, setIsSliding] = useState(false);
  function next() {
    saveProgress('WelcomeMoviesSeenPage');
    navigation.navigate('WelcomeMoviesSeenPage');
  }
  return (
    <TLContainer hideTabBar style={styles.page} testID="OnboardingView_addEpisodes">
      <List
        data={[...shows].sort(byFollowers)}
        footer={<View style={{height: nextButtonSpace}} />}
        contentStyle={styles.list}
        renderItem={(show, index) => <ProgressRow show={show} index={index} onSlide={setIsSliding} />}
      />
      <NextButton isShown={!isSliding} onPress={next} testID="OnboardingView_addEpisodes_confirmButton" />
    </TLContainer>
  );
}

/** Of a slider, for each season or episode. */
const STEPS = 100;
const numberAt = (position: number) => Math.floor(position / STEPS);
type Place = Pick<PickedShow, 'season' | 'episode'>;
const positionsOf = ({season, episode}: Place): Place => ({season: STEPS * season, episode: STEPS * episode});

interface ProgressRowProps {
  show: PickedShow;
  index: number;
  onSlide: (isSliding: boolean) => void;
}

function ProgressRow({show, index, onSlide}: ProgressRowProps) {
  const {id, title, images} = show;
  // Nothing was said yet.
  const isNew = show.season === 1 && show.episode === 0;
  /** Of the sliders. */
  const [at, setAt] = useState(positionsOf(isNew ? {season: 0, episode: 0} : show));
  const season = numberAt(at.season);
  const episode = numberAt(at.episode);
  const hasSeasons = Number(show.seasons ?? 0) > 0;
  const seasons = seasonsOf(show);
  const episodes = episodesOf(show, season);
  const code = hasSeasons ? codeOf(season, episode) : getString('Onboarding.episodes.soon');

  function end(place: Place) {
    onSlide(false);
    setAt(positionsOf(place));
    void AppStore.dispatch({type: 'WELCOME_CHANGE_EPISODE', payload: {id, ...place}});
  }
  const poster = {...posterSize, style: styles.poster};
  const slider = {leap: STEPS, onStart: () => onSlide(true)};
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
      <View style={styles.sliders}>
        <TextHeading testID={`OnboardingView_addEpisodes_show_${index}_code`}>{code}</TextHeading>
        <View style={[styles.labelled, !hasSeasons && styles.toCome]}>
          <TextBody>{getString('Onboarding.episodes.season')}</TextBody>
          <Slider
            {...slider}
            label={`${title}, ${getString('Onboarding.episodes.season')}`}
            text={`${season}`}
            value={hasSeasons ? at.season : (STEPS * seasons) / 2}
            max={STEPS * seasons}
            onChange={position => setAt({season: position, episode: 0})}
            onEnd={position => {
              const chosen = numberAt(position);
              end({season: chosen, episode: chosen === show.season ? show.episode : 0});
            }}
            disabled={!hasSeasons}
            testID={`show_slider_${index}`}
          />
        </View>
        <View style={[styles.labelled, !hasSeasons && styles.toCome]}>
          <TextBody>{getString('Onboarding.episodes.episode')}</TextBody>
          <Slider
            {...slider}
            label={`${title}, ${getString('Onboarding.episodes.episode')}`}
            text={`${episode}`}
            value={hasSeasons ? at.episode : STEPS / 2}
            max={hasSeasons ? STEPS * episodes : STEPS}
            onChange={position => setAt({...at, episode: position})}
            onEnd={position => end({season, episode: numberAt(position)})}
            disabled={!hasSeasons || season === 0 || episodes === 0}
            testID={`episode_slider_${index}`}
          />
        </View>
      </View>
    </AnimatedEntryView>
  );
}

/** The others are scrolled to. */
const ROWS_IN_SIGHT = 8;
const posterSize = DeviceConfig.isTablet() ? {width: 110, height: 165} : {width: 80, height: 120};

const styles = StyleSheet.create({
  page: {backgroundColor: Colors.darkBackground},
  list: {...readableColumn, paddingTop: MARGIN},
  row: {flexDirection: 'row', gap: MARGIN, paddingHorizontal: MARGIN, paddingBottom: 1.5 * MARGIN},
  poster: {borderRadius: Corners.medium},
  sliders: {flex: 1, justifyContent: 'space-between'},
  labelled: {gap: 10},
  toCome: {opacity: 0.4},
});
