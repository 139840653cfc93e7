/*
 * Shows a show's first videos as a strip, with a link to the full list. The store holds the videos
 * of the whole show, and a season filters them here.
 */
import {PagedStrip} from '#/app/components/ui/pagedStrip';
import {TitledSection} from '#/app/components/ui/titledSection';
import {getString} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {useOpen} from '#/app/services/navigation';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {NO_RECORDS, uniqueById} from '#/sdk/core/records';
import {getVideos} from '#/sdk/shows/selectors';
import {useSection} from './TitlePage';
import {VideoCard} from './VideoCard';

const MOST_SHOWN = 5;
/**
 * Up to this number the count is passed as 0. On a phone, 5 videos give 0 and 6 give 6.
 */
const MOST_UNCOUNTED = DeviceConfig.isTablet() ? 6 : 5;

interface VideosSectionProps {
  showId: number;
  /** Only those of this one. */
  season?: number;
}

/** The videos of a show or of one of its seasons, the newest first. */
export function VideosSection({showId, season}: VideosSectionProps) {
  const cached = useSelector(state => getVideos(state, {showId})) ?? NO_RECORDS;
  // Compares with undefined, so that season 0 filters too.
  const videos = uniqueById(cached).filter(video => season === undefined || video.season === season);
  const {width} = useWindow();
  const open = useOpen();
  const fetch = () => handle('shows').doFetchShowVideos({showId, order: '-date'});
  // Runs before the early return, so that an empty section still asks and reports its count.
  useSection(videos.length, [showId], videos.length === 0 && fetch);
  if (videos.length === 0) return null;
  const title = getString('Show.videos');
  // Hands over the filtered videos themselves, so the full list shows the same season without
  // reading the store.
  const params = {id: showId, wrapperType: 'show', mediaType: 'videos', mediaData: {videos}, title} as const;
  return (
    <TitledSection
      title={title}
      count={videos.length > MOST_UNCOUNTED ? videos.length : 0}
      onMore={open && (() => open('ShowWrapperPage', params))}
    >
      <PagedStrip
        data={videos.slice(0, MOST_SHOWN)}
        renderItem={video => <VideoCard video={video} width={width - 2 * MARGIN} />}
      />
    </TitledSection>
  );
}
