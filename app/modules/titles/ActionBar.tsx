import {type ReactElement, type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Icon} from '#/app/components/ui/icon';
import {Picture} from '#/app/components/ui/picture';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {openOutside} from '#/app/services/links';
import {Colors} from '#/app/theme/colors';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextSmall, useHasLargeText} from '#/app/theme/typography';
import type {PlatformOffer, Show} from '#/sdk/shows/types';
import {type PlatformLink, PlatformLinksSheet} from './PlatformLinks';

interface ActionBarProps {
  /** Where to watch the title. */
  platforms?: readonly PlatformEntry[];
  /** What the member can do with it: `ActionButton`s. */
  children?: ReactNode;
}

/** A platform that has the title, or several that a touch lists. */
type PlatformEntry = PlatformOffer | {name: string; links: readonly PlatformLink[]};

const linksOf = (entry: PlatformEntry) => ('links' in entry ? entry.links : [linkOf(entry)]);

/**
 * The row of buttons under the picture. Platforms stand beside the others as far as they have room, and a number leads
 * to the rest. Where not even two have room, as with large texts, they have a row of their own.
 */
export function ActionBar({platforms = [], children}: ActionBarProps) {
  const {isWide} = useWindow();
  const isLarge = useHasLargeText() || isWide;
  return (
    <View style={styles.bar}>
      {platforms.length > 0 ? <Platforms entries={platforms} /> : <View style={styles.space} />}
      <View style={[styles.actions, isLarge && styles.apart]}>{children}</View>
    </View>
  );
}

function Platforms({entries}: {entries: readonly PlatformEntry[]}) {
  const cell = useCellWidth();
  /** The first logo stands in line with the page's texts. */
  const indent = MARGIN - (cell - CELL) / 2;
  // Until it is measured: in a wide window, all usually fit.
  const [room, setRoom] = useState(useWindow().isWide ? Number.POSITIVE_INFINITY : 3 * CELL + 2 * GAP);
  const [listed, setListed] = useState<readonly PlatformLink[]>([]);
  const [isOpen, setIsOpen] = useState(false);
  const most = Math.floor((room + GAP) / (cell + GAP));
  // The number leads to all that have no room, so no other list stands beside it.
  const shown =
    entries.length > most
      ? entries.filter(entry => !('links' in entry)).slice(0, Math.max(0, most - 1))
      : entries;
  const others = entries.filter(entry => !shown.includes(entry)).flatMap(linksOf);
  function list(links: readonly PlatformLink[]) {
    setListed(links);
    setIsOpen(true);
  }
  return (
    <View
      onLayout={({nativeEvent}) => setRoom(nativeEvent.layout.width - indent)}
      style={[styles.platforms, {paddingLeft: indent}, entries.length > 1 && styles.several]}
    >
      {shown.map(entry =>
        'links' in entry ? (
          <MoreOffers key={entry.name} name={entry.name} onPress={() => list(entry.links)} />
        ) : (
          <PlatformButton key={entry.id} offer={entry} />
        ),
      )}
      {others.length > 0 && (
        <MoreOffers
          name={`+${others.length}`}
          label={getString('Episode.svod.title')}
          onPress={() => list(others)}
        />
      )}
      <PlatformLinksSheet isOpen={isOpen} links={listed} onClose={() => setIsOpen(false)} />
    </View>
  );
}

const MOST_LOGOS = 3;

/** The platforms that have a show: up to three by subscription, those that always show, and those that sell it. */
export function platformsOf({svods = [], forced = [], vod = []}: Partial<Show['platforms']> = {}) {
  const shown = svods.length > MOST_LOGOS ? MOST_LOGOS - 1 : svods.length;
  const more = svods.slice(shown);
  const entries: PlatformEntry[] = [
    ...svods.slice(0, shown),
    ...(more.length > 0 ? [{name: 'SVOD', links: more.map(linkOf)}] : []),
    ...forced,
    ...(vod.length > 0 ? [{name: 'VOD', links: vod.map(linkOf)}] : []),
  ];
  return entries;
}

/** The link to a title on a platform that offers it. Some offers come with these names already. */
export const linkOf = ({
  name,
  logo,
  link_url,
  platform = name,
  link = link_url,
}: PlatformOffer): PlatformLink => ({platform, link, logo});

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

interface MoreOffersProps {
  name: string;
  label?: string;
  onPress: () => void;
}

/** Lists further platforms. */
const MoreOffers = ({name, label = name, onPress}: MoreOffersProps) => (
  <Cell
    label={label}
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

const CELL = 44;
const GAP = 8;

/** Narrower than the member's own buttons, so that three fit beside them. In a wide window, captions are larger. */
const useCellWidth = () => (useWindow().isWide ? 72 : CELL);

const Cell = ({label, caption, icon, onPress}: CellProps) => (
  <OpacityTouchable label={label} onPress={onPress} style={[styles.cell, {width: useCellWidth()}]}>
    {icon}
    {caption && (
      <TextSmall noResize color={Colors.text} textAlign="center" numberOfLines={1} moreStyle={styles.caption}>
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
  space: {flex: 1},
  platforms: {flex: 1, flexDirection: 'row', gap: GAP, minWidth: MARGIN + CELL},
  several: {minWidth: MARGIN + 2 * CELL + GAP},
  cell: {alignItems: 'center', gap: 4},
  // It may be wider than what it names.
  caption: {marginHorizontal: -GAP / 2},
  more: {
    width: LOGO,
    height: LOGO,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.raised,
  },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 12,
    rowGap: 12,
    maxWidth: '100%',
    paddingHorizontal: MARGIN,
  },
  // Captions are wider than their buttons then.
  apart: {columnGap: 20},
  logo: {borderRadius: Corners.medium},
});
