/*
 * Draws the heading row of a home section: a partner's logo or else the title in a coloured pill,
 * followed by a link to more if the caller gives an action for it. A logo that fails to load is
 * remembered, and the pill takes its place.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Picture} from '#/app/components/ui/picture';
import {MoreLink} from '#/app/components/ui/titledSection';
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
  const {title = '', index, logo, onMore, moreTitle} = props;
  // Holds the address that failed rather than a flag, so a different logo passed in later gets its
  // own try.
  const [lostLogo, setLostLogo] = useState<string>();
  const isLarge = useHasLargeText();
  // Places 0, 1 and 2 are accented, plain, accented. From 3 on the odd places are accented, so 3
  // is accented, 4 plain and 5 accented.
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
      {onMore && <MoreLink of={title} title={moreTitle} onPress={onMore} />}
    </View>
  );
}

/**
 * With large text the lines style is added to the row, letting the link wrap under the title
 * instead of squeezing it.
 */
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
});
