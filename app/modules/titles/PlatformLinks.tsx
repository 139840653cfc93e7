import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {BottomActionSheet} from '#/app/components/ui/actionSheet';
import {Avatars} from '#/app/components/ui/avatars';
import {ThumborImage} from '#/app/components/ui/picture';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {useEvent} from '#/app/services/events';
import {openOutside, platformsDeeplinks} from '#/app/services/links';
import {AppStore, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {getCountry} from '#/app/store/selectors/platforms';
import {Colors} from '#/app/theme/colors';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail} from '#/app/theme/typography';
import {uniqueBy} from '#/sdk/core/records';
import {getPlatformsServices, getPlatformsSVOD} from '#/sdk/platforms/selectors';
import type {Friend} from '#/sdk/shows/types';

/** A link to a title on a platform where it can be watched. */
export interface PlatformLink {
  platform: string;
  link: string;
  logo?: string;
}

const LOGO_SIZE = 27;

function loadPlatforms(country: string) {
  if (!AppStore.getState().platforms[country]) void handle('platforms').doFetchPlatformsList({country});
}

/** Loads the platforms of the member's country, for screens with `PlatformLinks`. */
export function usePlatforms() {
  const country = useSelector(getCountry);
  useEffect(() => loadPlatforms(country), [country]);
  useEvent('hideConnectionBanner', () => loadPlatforms(country));
}

function usePlatformsHere() {
  const platforms = useSelector(state => getPlatformsSVOD(state, {country: getCountry(state)}));
  return [...platforms, ...platformsDeeplinks];
}

interface PlatformLinksProps {
  links: readonly PlatformLink[];
  /** Stand after the platforms. */
  friends: readonly Friend[];
  /** How wide both may be together. */
  room: number;
}

/** The logos of up to three platforms that have the title, each of which opens it there, and who else watched it. */
export function PlatformLinks({links, friends, room}: PlatformLinksProps) {
  // Of the apps without an id, only the first is kept.
  const known = uniqueBy(usePlatformsHere(), ({id}) => id);
  const found = known.flatMap(({id, name, logo}) => {
    const link = links.find(({platform}) => platform === name);
    return link ? [{id, name, logo, link: link.link}] : [];
  });
  // On narrow phones, at least one friend is left beside the number of the others.
  const most = Math.floor((room - (friends.length > 0 ? FEWEST_FRIENDS : 0)) / (LOGO_SIZE + GAP));
  const shown = found.slice(0, Math.min(3, most));
  const taken = shown.length > 0 ? shown.length * (LOGO_SIZE + GAP) + DIVIDER : 0;
  return (
    <>
      {shown.map(({id, name, logo, link}) => (
        <OpacityTouchable
          key={`${id}`}
          label={name}
          hitSlop={hitSlop}
          onPress={() => void openOutside(link)}
          style={styles.link}
        >
          <PlatformLogo name={name} logo={logo} />
        </OpacityTouchable>
      ))}
      {shown.length > 0 && friends.length > 0 && <View style={styles.divider} />}
      <Avatars friends={friends} room={room - taken} />
    </>
  );
}
const hitSlop = {top: 9, bottom: 9, left: 2, right: 2};
const GAP = 4;
const DIVIDER = 18;
const FEWEST_FRIENDS = DIVIDER + 62;

/** With the first letter of its name until the logo has loaded. */
const PlatformLogo = ({name, logo}: {name: string; logo?: string}) => (
  <View style={styles.logo}>
    <TextDetail color={Colors.text} noResize>
      {name.charAt(0).toUpperCase()}
    </TextDetail>
    <ThumborImage noPreview source={logo} width={LOGO_SIZE} height={LOGO_SIZE} style={styles.picture} />
  </View>
);

interface PlatformLinksSheetProps {
  isOpen: boolean;
  links: readonly PlatformLink[];
  onClose: () => void;
}

export function PlatformLinksSheet({isOpen, links, onClose}: PlatformLinksSheetProps) {
  const here = usePlatformsHere();
  // Some lead to platforms of other countries.
  const known = [...here, ...useSelector(state => getPlatformsServices(state))];
  const isLacking =
    isOpen && links.some(({platform, logo}) => !logo && !known.some(({name}) => name === platform));
  useEffect(() => {
    if (isLacking && AppStore.getState().user.token) void handle('platforms').doFetchPlatformsServices();
  }, [isLacking]);
  return (
    <BottomActionSheet
      isOpen={isOpen}
      description={getString('Episode.svod.title')}
      items={links.map(({platform, link, logo}) => ({
        name: platform,
        icon: <PlatformLogo name={platform} logo={logo ?? known.find(({name}) => name === platform)?.logo} />,
        onPress: () => void openOutside(link),
      }))}
      onClose={onClose}
    />
  );
}

const styles = StyleSheet.create({
  link: {marginRight: GAP},
  logo: {
    width: LOGO_SIZE,
    height: LOGO_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.small,
    backgroundColor: Colors.darkGrey,
  },
  picture: {position: 'absolute', borderRadius: Corners.small, backgroundColor: 'transparent'},
  divider: {width: 2, height: 20, marginLeft: 6, marginRight: DIVIDER - 8, backgroundColor: Colors.darkGrey},
});
