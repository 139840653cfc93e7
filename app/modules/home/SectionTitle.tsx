import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Icon} from '#/app/components/ui/icon';
import {Picture} from '#/app/components/ui/picture';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextLabel, useHasLargeText} from '#/app/theme/typography';

interface SectionTitleProps {
  title?: string;
  /** The section's place on the home, where colours alternate. */
  index: number;
  /** A partner's logo, in place of the title if it can be loaded. */
  logo?: string;
  onMore?: () => void;
  moreTitle?: string;
}

/** The name of a section of the home, and the way to all of it. */
export function SectionTitle(props: SectionTitleProps) {
  const {title = '', index, logo, onMore, moreTitle = getString('List.section.more')} = props;
  const [lostLogo, setLostLogo] = useState<string>();
  const isLarge = useHasLargeText();
  const isAccented = index < 3 ? index % 2 === 0 : index % 2 === 1;
  return (
    <View style={[styles.row, isLarge && styles.lines]}>
      {logo && logo !== lostLogo ? (
        <Picture
          source={logo}
          width={80}
          height={23}
          label={title}
          onFail={() => setLostLogo(logo)}
          style={styles.logo}
        />
      ) : (
        <View style={[styles.pill, isAccented && styles.accented]}>
          <TextLabel
            role="heading"
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.5}
            color={isAccented ? Colors.white : Colors.darkNavBar}
          >
            {title.toUpperCase()}
          </TextLabel>
        </View>
      )}
      {onMore && (
        <OpacityTouchable label={`${moreTitle}: ${title}`} onPress={onMore} hitSlop={12} style={styles.more}>
          <TextLabel color={Colors.lightText}>{moreTitle}</TextLabel>
          <Icon name="chevronRight" size={16} color={Colors.lightText} />
        </OpacityTouchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: MARGIN,
    padding: MARGIN,
  },
  lines: {flexWrap: 'wrap', rowGap: 8},
  logo: {borderRadius: Corners.large},
  pill: {
    flexShrink: 1,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: Corners.large,
    backgroundColor: Colors.white,
  },
  accented: {backgroundColor: Colors.darkNavBar},
  more: {marginLeft: 'auto', flexDirection: 'row', alignItems: 'center', gap: 2},
});
