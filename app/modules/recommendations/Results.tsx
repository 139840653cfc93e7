import {useNavigation} from '@react-navigation/native';
import {ScrollView, StyleSheet, View} from 'react-native';
import {FadeInRight} from 'react-native-reanimated';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {Icon} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {formatString, getString, Words} from '#/app/i18n';
import {AppStore, type RootState, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextLabel} from '#/app/theme/typography';
import {isFollowed} from '#/sdk/shows/selectors';
import type {Show} from '#/sdk/shows/types';
import {Reward} from './drawings/Reward';
import {NextButton} from './NextButton';
import {QuizStep} from './QuizStep';
import {ShowPoster} from './ShowPoster';
import {SignUpWays} from './SignUpWays';
import {track} from './track';

interface ResultsProps {
  /** The best first. */
  shows: readonly Show[];
  isMember: boolean;
  /** What a visitor likes. Becomes theirs together with what they add. */
  liked: readonly Show[];
  onRestart: () => void;
}

/** Also on the show's own page, or before. */
const hasAdded = (state: RootState, show: Show) =>
  isFollowed(state, show) || state.welcome.shows.some(({id}) => id === show.id);

/** The shows that fit. Members follow them at once, visitors take them along into their first run. */
export function Results({shows, isMember, liked, onRestart}: ResultsProps) {
  const navigation = useNavigation();
  const count = useSelector(state => shows.filter(show => hasAdded(state, show)).length);
  async function add(show: Show) {
    track('results', `add_recommended_show_${show.id}`);
    if (isMember) await handle('shows').doAddShow({showId: show.id});
    else void AppStore.dispatch({type: 'WELCOME_ADD_SHOW', payload: show});
  }
  function restart() {
    track('results', 'restart', 'started');
    onRestart();
  }
  const found = shows.length === 1 ? '.singular' : '';
  return (
    <QuizStep
      isWhole
      title={
        shows.length === 0
          ? getString('Recommendation.results.error')
          : `${getString(`Recommendation.results.title.part1${found}`)} ${getString('Recommendation.results.title.part2')}`
      }
      remark={<Restart onPress={restart} />}
      footer={
        isMember ? (
          <NextButton title={getString('Onboarding.end.button')} onPress={() => navigation.goBack()} />
        ) : (
          <SignUpWays liked={liked} count={count} />
        )
      }
    >
      <Podium shows={shows} onAdd={add} />
    </QuizStep>
  );
}

const Restart = ({onPress}: {onPress: () => void}) => {
  const title = getString(Words.restart);
  return (
    <OpacityTouchable label={title} onPress={onPress} hitSlop={12} style={styles.restart}>
      <Icon name="refresh" size={16} color={Colors.searchBar} />
      <TextLabel color={Colors.searchBar}>{title}</TextLabel>
    </OpacityTouchable>
  );
};

const GAP = 10;
/** From so many on, the first stands out. */
const PODIUM = 3;

interface PodiumProps {
  shows: readonly Show[];
  onAdd: (show: Show) => Promise<void>;
}

function Podium({shows, onAdd}: PodiumProps) {
  const window = useWindow();
  const width = Math.min((window.width - 72) / 3, window.height / 5.5);
  return (
    <ScrollView
      horizontal
      scrollsToTop={false}
      scrollEnabled={shows.length > PODIUM}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.podium}
    >
      {shows.map((show, index) => (
        <AnimatedEntryView key={show.id} entering={FadeInRight.duration(250).delay(50 * (index + 1))}>
          <Result
            show={show}
            place={index + 1}
            width={index === 0 && shows.length >= PODIUM ? 1.12 * width : width}
            onAdd={() => onAdd(show)}
          />
        </AnimatedEntryView>
      ))}
    </ScrollView>
  );
}

interface ResultProps {
  show: Show;
  place: number;
  width: number;
  onAdd: () => Promise<void>;
}

function Result({show, place, width, onAdd}: ResultProps) {
  const navigation = useNavigation();
  const isAdded = useSelector(state => hasAdded(state, show));
  const {id, title} = show;
  return (
    <View style={{width}}>
      <OpacityTouchable
        label={title}
        onPress={() => navigation.navigate('ShowModalPagePage', {showId: id, title, modal: true})}
      >
        <ShowPoster show={show} width={width} height={1.5 * width} />
        <View style={styles.reward}>
          <Reward place={place} />
        </View>
      </OpacityTouchable>
      <ButtonStandard
        title={isAdded ? getString('Modal.added.friend.title') : formatString('Modal.add.friend.title', '')}
        icon={isAdded ? 'check' : 'plus'}
        leftIcon
        textColor={Colors.text}
        backgroundColor={isAdded ? Colors.included : Colors.darkNavBar}
        onPress={() => (isAdded ? undefined : onAdd())}
        style={styles.add}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  restart: {flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 28},
  podium: {
    flexGrow: 1,
    alignItems: 'flex-end',
    alignSelf: 'center',
    justifyContent: 'center',
    gap: GAP,
    paddingHorizontal: MARGIN,
    paddingTop: MARGIN,
  },
  reward: {position: 'absolute', left: 0, right: 0, bottom: -18, alignItems: 'center'},
  add: {marginTop: 26, borderRadius: Corners.round},
});
