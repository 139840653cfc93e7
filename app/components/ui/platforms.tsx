import {StyleSheet, View} from 'react-native';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextSmall} from '#/app/theme/typography';
import type {Platform} from '#/sdk/platforms/types';
import {HapticsHelper} from './haptics';
import {Picture} from './picture';
import {PickedSign} from './poster';
import {useSheetWidth} from './sheet';
import {OpacityTouchable} from './touchable';

interface PlatformItemProps {
  platform: Platform;
  size: number;
  selected: boolean;
  onPress: () => void;
  borderColor?: string;
}

/** A streaming platform to choose, by its logo. */
export function PlatformItem({
  platform,
  size,
  selected,
  onPress,
  borderColor = Colors.navBar,
}: PlatformItemProps) {
  function press() {
    HapticsHelper.runHapticImpact();
    onPress();
  }
  return (
    <OpacityTouchable label={platform.name} aria-selected={selected} activeOpacity={0.6} onPress={press}>
      <Picture
        source={platform.logo}
        width={size}
        height={size}
        style={styles.tile}
        fallback={
          <View style={styles.nameless}>
            <TextSmall color={Colors.text} noResize textAlign="center" numberOfLines={3}>
              {platform.name}
            </TextSmall>
          </View>
        }
      >
        {selected && <PickedSign borderRadius={Corners.large} />}
        <View style={[styles.border, selected && {borderColor, borderWidth: 2}]} />
      </Picture>
    </OpacityTouchable>
  );
}

interface PlatformChoicesProps {
  platforms: Platform[];
  chosen: Platform[];
  onChange: (chosen: Platform[]) => void;
}

const COLUMNS = 5;

/** Rows of platforms, several of which can be chosen. One row fills a phone or a sheet. */
export function PlatformChoices({platforms, chosen, onChange}: PlatformChoicesProps) {
  const size = (useSheetWidth() - (COLUMNS + 1) * MARGIN) / COLUMNS;
  return (
    <View style={styles.rows}>
      {platforms.map(platform => {
        const others = chosen.filter(({id}) => id !== platform.id);
        const selected = others.length < chosen.length;
        return (
          <PlatformItem
            key={platform.id}
            platform={platform}
            size={size}
            selected={selected}
            onPress={() => onChange(selected ? others : [...chosen, platform])}
            borderColor={Colors.white}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: {flexDirection: 'row', flexWrap: 'wrap', gap: MARGIN, paddingVertical: 8},
  tile: {borderRadius: Corners.large},
  nameless: {flex: 1, justifyContent: 'center', padding: 4},
  border: {
    position: 'absolute',
    inset: 0,
    borderRadius: Corners.large,
    borderWidth: 1,
    borderColor: Colors.line,
  },
});
