import {LinearGradient} from 'expo-linear-gradient';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Icon} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {AnalyticsService} from '#/app/services/analytics';
import {plural} from '#/app/services/format';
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
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** Invites the member to rate what was watched. It stands over a list, so whoever shows it does so from the start. */
export function RatingBanner({screen, subtitle, total, ...props}: RatingBannerProps) {
  const question = getString('Episodes.rating.modal.title');
  const left = total === undefined ? '' : plural('Unrated.episodes.toNote', total);
  function press() {
    AnalyticsService.trackEvent('ratingBannerClicked', 'yes', {
      event: `clicked on the rating banner in ${screen}`,
    });
    props.onPress();
  }
  return (
    <View style={props.style}>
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
    </View>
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
