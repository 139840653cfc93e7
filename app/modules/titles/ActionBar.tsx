import {type ReactElement, type ReactNode, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Icon} from '#/app/components/ui/icon';
import {Picture} from '#/app/components/ui/picture';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {openOutside} from '#/app/services/links';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextSmall} from '#/app/theme/typography';
import type {PlatformOffer, Show} from '#/sdk/shows/types';
import {type PlatformLink, PlatformLinksSheet} from './PlatformLinks';

interface ActionBarProps {
  /** Where to watch the title. */
  platforms?: ReactNode;
  /** What the member can do with it: `ActionButton`s. */
  children?: ReactNode;
}

/**
 * The row of buttons under the picture. Where there are many platforms, they scroll beside the others. Where not even one
 * has room, as with large texts, the others stand below.
 */
export const ActionBar = ({platforms, children}: ActionBarProps) => (
  <View style={styles.bar}>
    <ScrollView
      horizontal
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      style={styles.platforms}
      contentContainerStyle={styles.logos}
    >
      {platforms}
    </ScrollView>
    <View style={styles.actions}>{children}</View>
  </View>
);

const MOST_LOGOS = 3;

/** The platforms that have a show: up to three by subscription, those that always show, and those that sell it. */
export function ShowPlatforms({platforms}: Pick<Show, 'platforms'>) {
  const [listed, setListed] = useState<readonly PlatformOffer[]>([]);
  const [isOpen, setIsOpen] = useState(false);
  if (!platforms) return null;
  const {svods = [], forced = [], vod = []} = platforms;
  const shown = svods.length > MOST_LOGOS ? MOST_LOGOS - 1 : svods.length;
  function list(offers: readonly PlatformOffer[]) {
    setListed(offers);
    setIsOpen(true);
  }
  return (
    <>
      {svods.slice(0, shown).map(offer => (
        <PlatformButton key={offer.id} offer={offer} />
      ))}
      {svods.length > shown && <MoreOffers name="SVOD" onPress={() => list(svods.slice(shown))} />}
      {forced.map(offer => (
        <PlatformButton key={offer.id} offer={offer} />
      ))}
      {vod.length > 0 && <MoreOffers name="VOD" onPress={() => list(vod)} />}
      <PlatformLinksSheet isOpen={isOpen} links={listed.map(linkOf)} onClose={() => setIsOpen(false)} />
    </>
  );
}

/** The link to a title on a platform that offers it. Some offers come with these names already. */
export const linkOf = ({name, link_url, platform = name, link = link_url}: PlatformOffer): PlatformLink => ({
  platform,
  link,
});

/** Opens a title on a platform. */
export const PlatformButton = ({
  offer,
}: {
  offer: Omit<PlatformOffer, 'available'> & Partial<PlatformOffer>;
}) => (
  <Cell
    label={offer.name}
    caption={seasonsOf(offer)}
    icon={<Picture source={offer.logo} width={LOGO} height={LOGO} style={styles.logo} />}
    onPress={() => void openOutside(offer.link_url)}
  />
);
const LOGO = 40;

/** Lists further platforms. */
const MoreOffers = ({name, onPress}: {name: string; onPress: () => void}) => (
  <Cell
    label={name}
    caption={name}
    icon={
      <View style={[styles.logo, styles.more]}>
        <Icon name="show" />
      </View>
    }
    onPress={onPress}
  />
);

interface CellProps {
  label: string;
  caption?: string;
  icon: ReactElement;
  onPress: () => void;
}

/** Narrower than the member's own buttons, so that three fit beside them. */
const Cell = ({label, caption, icon, onPress}: CellProps) => (
  <OpacityTouchable label={label} onPress={onPress} style={styles.cell}>
    {icon}
    {caption && (
      <TextSmall noResize color={Colors.text} numberOfLines={1}>
        {caption}
      </TextSmall>
    )}
  </OpacityTouchable>
);

/** "S1 - S4". */
function seasonsOf({available}: Partial<PlatformOffer>): string | undefined {
  if (!available) return undefined;
  const {first, last} = available;
  if (first) return `S${first} - S${last}`;
  return last ? `S${last}` : undefined;
}

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, minHeight: 60},
  platforms: {flex: 1, minWidth: MARGIN + 44},
  logos: {gap: 8, paddingLeft: MARGIN},
  cell: {width: 44, alignItems: 'center', gap: 4},
  more: {
    width: LOGO,
    height: LOGO,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.raised,
  },
  actions: {flexDirection: 'row', paddingLeft: MARGIN, paddingRight: 4},
  logo: {borderRadius: Corners.medium},
});
