/*
 * Shows where a title can be watched, as a short row of logos or as a sheet with a line for each
 * link. `usePlatforms` brings the platforms of the member's country into the store, and
 * `PlatformLinks` reads them from there, so a screen with the row has to call that hook as well.
 * Both find the country through `getCountry`, which keeps the list that is loaded and the list
 * that is read the same. The sheet needs no platforms, as it names its entries by the links
 * themselves.
 */
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {BottomActionSheet, type SheetAction} from '#/app/components/ui/actionSheet';
import {ThumborImage} from '#/app/components/ui/picture';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {useEvent} from '#/app/services/events';
import {openOutside, platformsDeeplinks} from '#/app/services/links';
import {AppStore, type RootState, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail} from '#/app/theme/typography';
import {uniqueBy} from '#/sdk/core/records';
import {getPlatformsSVOD} from '#/sdk/platforms/selectors';

/** Where a title can be watched. */
export interface PlatformLink {
  platform: string;
  link: string;
}

export const LOGO_SIZE = 27;

/**
 * The country set in the profile filter wins. An empty one counts as missing, because of `||`, and
 * gives way to the device's.
 */
const getCountry = ({filters}: RootState) =>
  filters.profile.FILTER_PROFILE_COUNTRY || DeviceConfig.getDeviceCountry();

/**
 * A country that the store already has isn't asked for again, so this can be called as often as
 * needed.
 */
function loadPlatforms(country: string) {
  if (!AppStore.getState().platforms[country]) void handle('platforms').doFetchPlatformsList({country});
}

/** Loads the platforms of the member's country, for screens with `PlatformLinks`. */
export function usePlatforms() {
  const country = useSelector(getCountry);
  useEffect(() => loadPlatforms(country), [country]);
  // Gives a list that couldn't be loaded another chance. If it is there already, nothing is sent.
  useEvent('hideConnectionBanner', () => loadPlatforms(country));
}

interface PlatformLinksProps {
  links: readonly PlatformLink[];
  /** Friends' avatars follow, so a divider is shown. */
  hasFriends: boolean;
}

/** The logos of up to three platforms that have the title. Each opens it there. */
export function PlatformLinks({links, hasFriends}: PlatformLinksProps) {
  const platforms = useSelector(state => getPlatformsSVOD(state, {country: getCountry(state)}));
  // Has to stay below the hook, which must run on every render.
  if (links.length === 0) return null;
  // Of the apps without an id, only the first is kept.
  const known = uniqueBy([...platforms, ...platformsDeeplinks], ({id}) => id);
  // A link belongs to a platform when the names are exactly equal. The order is that of the
  // platforms, not of the links, and if two links name the same platform the first one counts.
  const shown = known.flatMap(({id, name, logo}) => {
    const link = links.find(({platform}) => platform === name);
    return link ? [{id, name, logo, link: link.link}] : [];
  });
  if (shown.length === 0) return null;
  // The cut to three comes after the matching, so platforms without a link take no place. The
  // initial lies beneath the picture, which is placed over it with a transparent background, so a
  // letter shows where no logo is drawn. The key is made a string because one app may have no id.
  return (
    <>
      {shown.slice(0, 3).map(({id, name, logo, link}) => (
        <OpacityTouchable
          key={`${id}`}
          label={name}
          hitSlop={hitSlop}
          onPress={() => void openOutside(link)}
          style={styles.logo}
        >
          <TextDetail color={Colors.text} noResize>
            {name.charAt(0).toUpperCase()}
          </TextDetail>
          <ThumborImage noPreview source={logo} width={LOGO_SIZE} height={LOGO_SIZE} style={styles.picture} />
        </OpacityTouchable>
      ))}
      {hasFriends && <View style={styles.divider} />}
    </>
  );
}
/**
 * Makes a logo of 27 touchable over 45 in height and 31 in width. Sideways it is 2 on either side,
 * which just fills the margin of 4 between logos without overlapping the next one.
 */
const hitSlop = {top: 9, bottom: 9, left: 2, right: 2};

interface PlatformLinksSheetProps {
  isOpen: boolean;
  links: readonly PlatformLink[];
  moreItems?: SheetAction[];
  onClose: () => void;
}

/**
 * Unlike the row, this lists every link, also those whose platform isn't known, and puts the
 * caller's own entries after them.
 */
export const PlatformLinksSheet = ({isOpen, links, moreItems = [], onClose}: PlatformLinksSheetProps) => (
  <BottomActionSheet
    isOpen={isOpen}
    description={getString('Episode.svod.title')}
    items={[
      ...links.map(({platform, link}) => ({
        name: platform,
        textColor: Colors.darkNavBar,
        onPress: () => void openOutside(link),
      })),
      ...moreItems,
    ]}
    onClose={onClose}
  />
);

const styles = StyleSheet.create({
  logo: {
    width: LOGO_SIZE,
    height: LOGO_SIZE,
    marginRight: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.small,
    backgroundColor: Colors.darkGrey,
  },
  picture: {position: 'absolute', borderRadius: Corners.small, backgroundColor: 'transparent'},
  divider: {width: 2, height: 20, marginLeft: 6, marginRight: 10, backgroundColor: Colors.darkGrey},
});
