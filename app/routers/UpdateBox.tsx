import {StyleSheet, View} from 'react-native';
import Animated, {BounceInUp, BounceOutUp} from 'react-native-reanimated';
import {Icon} from '#/app/components/ui/icon';
import {Overlay} from '#/app/components/ui/overlay';
import {useAnnouncement} from '#/app/components/ui/screenReader';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {formatString, getString, type TranslationKey, Words} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners, floating} from '#/app/theme/surfaces';
import {TextBody, TextHeading} from '#/app/theme/typography';

/** What members are told at the first start of a version. One without a note comes silently. */
const releaseNotes: Record<string, TranslationKey> = {'3.0.0': 'Update.box.text'};

interface UpdateBoxProps {
  version: string;
  onClose: () => void;
  /** Milliseconds until it comes in. */
  delay?: number;
}

export function UpdateBox({version, onClose, delay = 0}: UpdateBoxProps) {
  const note = releaseNotes[version];
  const title = getString('Update.box.title');
  const text = note && formatString(note, version);
  const label = text && `${title} ${text}`;
  useAnnouncement(label, delay);
  if (!label) return null;
  return (
    <Overlay label={label} isModal={false}>
      <View style={styles.window}>
        <Animated.View
          entering={DeviceConfig.isNormalBuild() ? BounceInUp.delay(delay) : undefined}
          exiting={BounceOutUp.duration(350)}
          style={styles.place}
        >
          <OpacityTouchable
            label={label}
            accessibilityHint={getString(Words.close)}
            onPress={onClose}
            style={styles.box}
          >
            <View style={styles.cross}>
              <Icon name="cross" size={16} color={Colors.ink} />
            </View>
            <TextHeading textAlign="center" color={Colors.ink}>
              {title}
            </TextHeading>
            <TextBody textAlign="center" color={Colors.ink}>
              {text}
            </TextBody>
          </OpacityTouchable>
        </Animated.View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  window: {flex: 1, justifyContent: 'center', padding: 2 * MARGIN, pointerEvents: 'box-none'},
  place: {width: '100%', maxWidth: 420, alignSelf: 'center'},
  box: {
    ...floating,
    gap: 8,
    padding: 1.5 * MARGIN,
    borderRadius: Corners.large,
    backgroundColor: Colors.white,
  },
  cross: {position: 'absolute', top: 10, left: 10},
});
