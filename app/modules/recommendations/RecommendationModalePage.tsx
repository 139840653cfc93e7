import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {useReadingStart} from '#/app/components/ui/screenReader';
import {IconButton} from '#/app/components/ui/touchable';
import {useBack} from '#/app/components/ui/useBack';
import {getString, Words} from '#/app/i18n';
import type {ScreenProps} from '#/app/services/routes';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {getCountry} from '#/app/store/selectors/platforms';
import {Colors} from '#/app/theme/colors';
import {APP_HEADER_BUTTON, MARGIN, useEdges} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {getPlatformsServices} from '#/sdk/platforms/selectors';
import type {Platform} from '#/sdk/platforms/types';
import type {Show} from '#/sdk/shows/types';
import {alertUnsent} from '../reports';
import {endOf} from '../shows/watched';
import {PreferredPlatforms} from '../titles/PreferredPlatforms';
import {Stage} from './drawings/Stage';
import {LikedStep} from './LikedStep';
import {PlatformsStep} from './PlatformsStep';
import {Results} from './Results';
import {rank} from './rank';
import {LikedShowsStep, OwnShowsStep} from './SeedStep';
import {track} from './track';

const MOST_RESULTS = 7;
const idsOf = (records: readonly {id: number}[]) => records.map(({id}) => id).join(',') || undefined;

/** A few questions, and shows that fit the answers. Of members the service knows some of them, if they have shows. */
export function RecommendationModalePage({navigation}: ScreenProps<'RecommendationModalePage'>) {
  const isMember = useSelector(({user}) => Boolean(user.token));
  const country = useSelector(getCountry);
  const services = useSelector(state => getPlatformsServices(state));
  const subscribed = isMember ? services.filter(service => service.subscribed) : [];
  const [platforms, setPlatforms] = useState<readonly Platform[]>(subscribed);
  const [liked, setLiked] = useState<readonly Show[]>([]);
  /** Also a member may have no show that the others could be like. */
  const [hasShows, setHasShows] = useState(isMember);
  const [found, setFound] = useState<readonly Show[]>([]);
  /** What the service knows isn't asked. */
  const first = subscribed.length === 0 ? 1 : hasShows ? 3 : 2;
  const [step, setStep] = useState<1 | 2 | 3 | 'results'>(first);
  const {header} = useEdges();
  const begin = useEffectEvent(() => track(first === 3 ? 'S3' : 'S1', 'start', 'started'));
  useEffect(() => begin(), []);

  function close() {
    track(step === 'results' ? step : `S${step}`, 'close_feature', 'finished');
    navigation.goBack();
  }
  async function find(wanted: Show) {
    const answer = await handle('shows').doFetchShowInterests({
      showId: wanted.id,
      country,
      platforms: idsOf(platforms),
      exclude: idsOf(liked),
    });
    if (!answer) return alertUnsent();
    const best = rank(wanted, answer.payload.shows).slice(0, MOST_RESULTS);
    const ids = idsOf(best);
    track('results', ids ?? 'no_shows_found', 'finished');
    if (ids) void handle('shows').doAddShowReach({id: ids, source: 'reco', source_id: ids});
    setFound(best);
    setStep('results');
  }

  /** To the question before this one. */
  const goBack = () => setStep(step === 'results' ? 3 : step === 3 && !hasShows ? 2 : 1);
  useBack(step === first || step === 1 ? undefined : goBack);
  const seed = {onBack: goBack, onDone: find};
  return (
    <PreferredPlatforms value={[...platforms, ...subscribed].map(({id}) => id)}>
      <View style={styles.page}>
        {step === 'results' && <Stage />}
        <View style={[styles.bar, {height: header + 8, paddingTop: header - APP_HEADER_BUTTON}]}>
          <IconButton
            ref={useReadingStart()}
            icon="cross"
            label={getString(Words.close)}
            onPress={close}
            style={styles.close}
          />
          {step !== 'results' && <Progress step={step} />}
        </View>
        {step === 1 && (
          <PlatformsStep
            country={country}
            onDone={chosen => {
              setPlatforms(chosen);
              setStep(hasShows ? 3 : 2);
            }}
          />
        )}
        {step === 2 && (
          <LikedStep
            country={country}
            platforms={idsOf(platforms)}
            answer={liked}
            onBack={goBack}
            onDone={shows => {
              setLiked(shows.map(asWatched));
              setStep(3);
            }}
          />
        )}
        {step === 3 &&
          (hasShows ? (
            <OwnShowsStep
              hasPlatforms={subscribed.length > 0}
              onNone={() => {
                setHasShows(false);
                setStep(2);
              }}
              {...seed}
            />
          ) : (
            <LikedShowsStep liked={liked} {...seed} />
          ))}
        {step === 'results' && (
          <Results
            shows={found}
            isMember={isMember}
            liked={liked}
            onRestart={() => setStep(hasShows ? 3 : 2)}
          />
        )}
      </View>
    </PreferredPlatforms>
  );
}

/** To its last episode, as the onboarding takes it over. The list may not have said which seasons there are. */
const asWatched = (show: Show) => ({...show, ...(show.seasons_details && endOf(show)), completed: true});

const STEPS = [1, 2, 3];

const Progress = ({step}: {step: number}) => (
  <View
    role="progressbar"
    aria-label={`${step} / ${STEPS.length}`}
    aria-valuenow={step}
    aria-valuemin={0}
    aria-valuemax={STEPS.length}
    style={styles.progress}
  >
    {STEPS.map(each => (
      <View key={each} style={[styles.part, each > 1 && styles.joined]}>
        {each > 1 && <View style={styles.line} />}
        <Animated.View
          style={[styles.dot, {backgroundColor: each <= step ? Colors.navBar : 'transparent'}, filling]}
        />
      </View>
    ))}
  </View>
);
const filling = {transitionProperty: 'backgroundColor', transitionDuration: 300} as const;

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.darkBackground},
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  close: {position: 'absolute', left: MARGIN},
  progress: {width: '68%', maxWidth: 480, flexDirection: 'row', alignItems: 'center'},
  part: {flexDirection: 'row', alignItems: 'center'},
  joined: {flex: 1},
  line: {flex: 1, height: 1, backgroundColor: Colors.navBar},
  dot: {width: 14, height: 14, borderRadius: Corners.round, borderWidth: 1, borderColor: Colors.navBar},
});
