import {LinearGradient} from 'expo-linear-gradient';
import {useEffect, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {FadeInLeft, LightSpeedInLeft} from 'react-native-reanimated';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {Icon} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {formatString, getString} from '#/app/i18n';
import {platformKind} from '#/app/platform/kind';
import {AnalyticsService} from '#/app/services/analytics';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextBody, TextName, TextPart} from '#/app/theme/typography';

interface RatingBannerProps {
  /** The name of the screen for analytics. */
  screen: 'EpisodesListPage' | 'ShowsListPage';
  subtitle: string;
  /** How many episodes there are to rate. */
  total?: number;
  delay?: number;
  /** Animates even if a banner was shown before. */
  alwaysMoves?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

const arrival = platformKind === 'ios' ? LightSpeedInLeft : FadeInLeft;

let wasSeen = false;

/** Invites the member to rate what was watched. */
export function RatingBanner({screen, subtitle, total, delay = 300, ...props}: RatingBannerProps) {
  const [moves] = useState(() => props.alwaysMoves || !wasSeen);
  useEffect(() => {
    wasSeen = true;
  }, []);
  const question = getString('Episodes.rating.modal.title');
  const left = total === undefined ? '' : formatString('Unrated.episodes.toNote-plural', total);
  function press() {
    AnalyticsService.trackEvent('ratingBannerClicked', 'yes', {
      event: `clicked on the rating banner in ${screen}`,
    });
    props.onPress();
  }
  return (
    <AnimatedEntryView entering={moves ? arrival.duration(350).delay(delay) : undefined} style={props.style}>
      <OpacityTouchable label={`${question} ${subtitle}${left}`} onPress={press} style={styles.banner}>
        <LinearGradient {...gradient} style={StyleSheet.absoluteFill} />
        <View style={styles.texts}>
          <TextName>{`${question} ★★★★☆`}</TextName>
          <TextBody>
            {subtitle}
            <TextPart font="italic">{left}</TextPart>
          </TextBody>
        </View>
        <Icon name="chevronRight" size={16} />
      </OpacityTouchable>
    </AnimatedEntryView>
  );
}

const gradient = {
  colors: [Colors.darkBackground, Colors.deepBlue, Colors.navBar] as const,
  locations: [0, 0.75, 1] as const,
  start: {x: 0, y: 0},
  end: {x: 0.75, y: 1},
};

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 64,
    paddingHorizontal: MARGIN,
    paddingVertical: 8,
    borderRadius: Corners.medium,
    overflow: 'hidden',
  },
  texts: {flex: 1, gap: 2},
});
