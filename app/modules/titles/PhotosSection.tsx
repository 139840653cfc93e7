/*
 * Shows the first five photos of a show in a strip, with a way to the full list when there are
 * more. Photos are read from the store, and those without a usable size are dropped before
 * anything is counted or drawn. `fetchPhotos` is exported along with its page size, so that other
 * screens can ask for later pages in the same order.
 */
import {ScrollView, StyleSheet} from 'react-native';
import {TitledSection} from '#/app/components/ui/titledSection';
import {getString} from '#/app/i18n';
import {useOpen} from '#/app/services/navigation';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {NO_RECORDS} from '#/sdk/core/records';
import {getPhotos} from '#/sdk/shows/selectors';
import {Photo} from './Photo';
import {useSection} from './TitlePage';

const MOST_SHOWN = 5;
export const PHOTOS_PER_PAGE = 51;

/** Fetches the photos of a show from this one on, the newest first. */
export const fetchPhotos = (showId: number, start: number) =>
  handle('shows').doFetchShowPhotos({showId, order: '-date', start, limit: PHOTOS_PER_PAGE, format: 'hd'});

export function PhotosSection({showId}: {showId: number}) {
  // Kept apart from the filtered list because the request below depends on how many photos were
  // stored, not on how many can be drawn. Three stored photos without sizes show nothing, yet
  // cause no new request.
  const cached = useSelector(state => getPhotos(state, {showId})) ?? NO_RECORDS;
  // Without a size, a photo can't be given its place.
  const photos = cached.filter(({width, height}) => width > 0 && height > 0);
  const {width: window, isWide} = useWindow();
  const open = useOpen();
  // Other screens load the newest one alone.
  useSection(photos.length, [showId], cached.length <= 1 && (() => fetchPhotos(showId, 0)));
  if (photos.length === 0) return null;
  const title = getString('Show.photos');
  // All photos share this height, and each width follows from its proportions: at 120, a photo of
  // 1600 by 900 becomes 213 wide.
  const height = isWide ? (93 * window) / 375 : 120;
  const params = {id: showId, wrapperType: 'show', mediaType: 'photos', title} as const;
  return (
    <TitledSection
      title={title}
      count={photos.length}
      onMore={open && photos.length > MOST_SHOWN ? () => open('ShowWrapperPage', params) : undefined}
    >
      <ScrollView
        horizontal
        scrollsToTop={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {photos.slice(0, MOST_SHOWN).map(photo => (
          <Photo
            key={photo.id}
            photo={photo}
            all={photos}
            width={Math.trunc((photo.width * height) / photo.height)}
            height={height}
            style={styles.photo}
          />
        ))}
      </ScrollView>
    </TitledSection>
  );
}

const styles = StyleSheet.create({
  strip: {gap: MARGIN / 2, paddingHorizontal: MARGIN},
  photo: {borderRadius: Corners.medium},
});
