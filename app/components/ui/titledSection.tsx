import {createContext, type ReactNode, use} from 'react';
import {StyleSheet, View} from 'react-native';
import {getString} from '#/app/i18n';
import {readableNumber} from '#/app/services/format';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextDetail, TextHeading, TextLabel, TextPart} from '#/app/theme/typography';
import {Icon} from './icon';
import {OpacityTouchable} from './touchable';

interface TitledSectionProps {
  title: string;
  /** Beside the title. */
  count?: number;
  /** Under it. */
  subtitle?: string;
  /** Opens the whole list. */
  onMore?: () => void;
  /** In place of the way to the whole list. */
  right?: ReactNode;
  /** No line follows. */
  isLast?: boolean;
  /** Behind it. */
  color?: string;
  children?: ReactNode;
}

/** Whether the part of a page around is the last one that shows anything, so that no line ends it. */
export const LastSection = createContext(false);

/** A part of a page about a title or a member: its name, what it shows, and the way to all of it. */
export const TitledSection = ({
  title,
  count = 0,
  isLast = use(LastSection),
  color,
  right,
  ...props
}: TitledSectionProps) => (
  <View style={[styles.section, {backgroundColor: color}]}>
    <View style={styles.head}>
      <View style={styles.title}>
        <TextHeading role="heading">
          {title}
          {count > 0 && (
            <TextPart font="regular" color={Colors.greyText}>{`\u00a0(${readableNumber(count)})`}</TextPart>
          )}
        </TextHeading>
        {props.subtitle && <TextDetail>{props.subtitle}</TextDetail>}
      </View>
      {right}
      {props.onMore && <MoreLink of={title} onPress={props.onMore} />}
    </View>
    {props.children}
    {!isLast && <SectionLine />}
  </View>
);

/** The line between two parts of a page. */
export const SectionLine = () => <View style={styles.line} />;

interface MoreLinkProps {
  of: string;
  title?: string;
  onPress: () => void;
}

/** The link from a part of a page to the whole list. */
export const MoreLink = ({of, title = getString('List.section.more'), onPress}: MoreLinkProps) => (
  <OpacityTouchable label={`${title}: ${of}`} onPress={onPress} hitSlop={12} style={styles.more}>
    <TextLabel color={Colors.lightText}>{title}</TextLabel>
    <Icon name="chevronRight" size={16} color={Colors.lightText} />
  </OpacityTouchable>
);

const styles = StyleSheet.create({
  section: {paddingTop: 1.5 * MARGIN},
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: MARGIN,
    paddingHorizontal: MARGIN,
    paddingBottom: 14,
  },
  title: {flexShrink: 1},
  more: {flexDirection: 'row', alignItems: 'center', gap: 2, marginLeft: 'auto'},
  line: {
    height: StyleSheet.hairlineWidth,
    marginTop: 1.5 * MARGIN,
    marginHorizontal: MARGIN,
    backgroundColor: Colors.line,
  },
});
