import {LinearGradient} from 'expo-linear-gradient';
import {useEffect, useRef, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import Animated, {interpolate, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {Overlay} from '#/app/components/ui/overlay';
import {TitlePoster} from '#/app/components/ui/picture';
import {IconButton, OpacityTouchable} from '#/app/components/ui/touchable';
import {getString, Words} from '#/app/i18n';
import {followsTitles} from '#/app/session/session';
import {AppStore, useSelector} from '#/app/store';
import {Colors, fade} from '#/app/theme/colors';
import {APP_HEADER_BUTTON, MARGIN, readableColumn, useEdges, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextHeading, TextSmall, TextTitle} from '#/app/theme/typography';
import {getUser} from '#/sdk/members/selectors';
import {AdBanner} from '../ads';
import {SignInCard} from '../auth/SignInCard';
import {useTrendingShows} from '../discover/titles';
import {RecommendationButton} from '../recommendations/RecommendationButton';

const useHeight = () => (useWindow().isWide ? 280 : 200);

const getTitle = () =>
  `${getString('Home.discover.welcome.title1')} ${getString('Home.discover.welcome.title2')}`;

interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** What the app is for. A touch lets the card grow into a page that tells more. */
export function WelcomeCard() {
  const card = useRef<View>(null);
  const height = useHeight();
  const {aboveApp} = useEdges();
  const [opened, setOpened] = useState<Place | null>(null);
  // Decided once, or everything below would move. Who is signed in but not known yet has most likely been here before.
  const [isLow] = useState(() => {
    const state = AppStore.getState();
    return getUser(state) ? followsTitles(state) : Boolean(state.user.token);
  });
  return (
    <>
      <OpacityTouchable
        ref={card}
        label={getTitle()}
        activeOpacity={0.85}
        onPress={() =>
          // The window begins above the app on Android.
          card.current?.measureInWindow((x, y, width, height) =>
            setOpened({x, y: y - aboveApp, width, height}),
          )
        }
        // It keeps its place in the list.
        style={[styles.card, {minHeight: isLow ? height / 2 : height}, opened && styles.away]}
      >
        <Front />
      </OpacityTouchable>
      {opened && <Opened from={opened} onClose={() => setOpened(null)} />}
    </>
  );
}

/** Posters that lean out of the picture, and the words on them. */
function Front() {
  const shows = useTrendingShows();
  const height = useHeight();
  const width = height / 2;
  return (
    <View style={styles.front}>
      <View style={[styles.posters, {marginTop: -0.62 * height}]}>
        {[0, 1, 2, 3, 4].map(place => {
          const show = shows[place];
          return show ? (
            <TitlePoster key={place} kind="show" title={show} width={width} style={styles.poster} />
          ) : (
            <View key={place} style={[styles.poster, styles.blank, {width, height: 1.5 * width}]} />
          );
        })}
      </View>
      <LinearGradient
        colors={[Colors.darkNavBar, fade(Colors.darkNavBar, 0.8), fade(Colors.darkNavBar, 0)]}
        locations={[0.1, 0.4, 0.75]}
        start={{x: 0, y: 1}}
        end={{x: 0.7, y: 0}}
        style={styles.words}
      >
        <TextSmall font="bold" color={Colors.text}>
          {getString('Home.discover.welcome.title1')}
        </TextSmall>
        <TextTitle font="bold">{getString('Home.discover.welcome.title2')}</TextTitle>
      </LinearGradient>
    </View>
  );
}

function Opened({from, onClose}: {from: Place; onClose: () => void}) {
  const {width} = useWindow();
  const {header} = useEdges();
  /** Below the status bar it is as high as in the list of a new member. */
  const tall = useHeight() + header;
  const isVisitor = useSelector(({user}) => !user.token);
  const isCalm = useSelector(({filters}) => filters.profile.FILTER_PROFILE_OPTION_TRANSITIONS);
  const motion = {duration: isCalm ? 0 : 280};
  const grown = useSharedValue(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => grown.set(withTiming(1, motion)), []);
  const close = () => grown.set(withTiming(0, motion, () => scheduleOnRN(onClose)));

  const page = useAnimatedStyle(() => ({opacity: grown.get()}));
  const card = useAnimatedStyle(() => ({
    top: interpolate(grown.get(), [0, 1], [from.y, 0]),
    left: interpolate(grown.get(), [0, 1], [from.x, 0]),
    width: interpolate(grown.get(), [0, 1], [from.width, width]),
    height: interpolate(grown.get(), [0, 1], [from.height, tall]),
    borderRadius: interpolate(grown.get(), [0, 1], [Corners.large, 0]),
  }));
  return (
    <Overlay label={getTitle()} onBack={close}>
      <Animated.View style={[styles.page, page]}>
        <ScrollView contentContainerStyle={[styles.more, {paddingTop: tall + 2 * MARGIN}]}>
          <TextHeading font="regular" textAlign="center">
            {getString('Incentive.disclaimer.text2')}
          </TextHeading>
          {isVisitor ? (
            <View style={styles.signIn}>
              <SignInCard />
            </View>
          ) : (
            <RecommendationButton />
          )}
          <AdBanner view="home" target="Mobile_Pos2" />
        </ScrollView>
      </Animated.View>
      <Animated.View style={[styles.grown, card]}>
        <Front />
      </Animated.View>
      <Animated.View style={[styles.close, {top: header - APP_HEADER_BUTTON}, page]}>
        <IconButton countsOnce label={getString(Words.close)} icon="cross" onPress={close} />
      </Animated.View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: {margin: MARGIN, borderRadius: Corners.large, overflow: 'hidden'},
  away: {opacity: 0},
  front: {flexGrow: 1, backgroundColor: Colors.darkNavBar},
  posters: {
    position: 'absolute',
    // Near the words also where the card is higher.
    top: '50%',
    right: -24,
    flexDirection: 'row',
    gap: 8,
    transform: [{rotate: '10deg'}],
  },
  poster: {borderRadius: Corners.medium},
  // Until there are some.
  blank: {backgroundColor: Colors.empty},
  words: {flexGrow: 1, justifyContent: 'flex-end', padding: MARGIN, gap: 2},
  page: {position: 'absolute', inset: 0, backgroundColor: Colors.darkBackground},
  more: {...readableColumn, gap: 2 * MARGIN, padding: 1.5 * MARGIN},
  signIn: {borderRadius: Corners.medium, overflow: 'hidden'},
  grown: {position: 'absolute', overflow: 'hidden'},
  close: {
    position: 'absolute',
    left: MARGIN / 2,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.round,
    backgroundColor: Colors.pictureVeil,
  },
});
