import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {PAGE_SHADE, useHeaderSize} from '#/app/components/ui/parallax';
import {
  ImageEpisodeBanner,
  ImageMovieBanner,
  ImageShowBanner,
  Picture,
  type PictureProps,
} from '#/app/components/ui/picture';
import {useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {useWindow} from '#/app/theme/layout';
import {getMovie} from '#/sdk/movies/selectors';
import {getEpisode} from '#/sdk/shows/selectors';
import {getPreviewImageUrl} from '../player/videoAddresses';

interface PageBackdropProps {
  kind: 'show' | 'movie' | 'episode';
  id: number;
}

/** The title's picture behind its page. */
export function PageBackdrop({kind, id}: PageBackdropProps) {
  const Banner = banners[kind];
  return <Backdrop>{place => <Banner id={id} {...place} />}</Backdrop>;
}

interface PictureBackdropProps {
  /** Returns the address of the picture in a size. */
  picture: (width: number, height: number) => string | null | undefined;
  onFail?: () => void;
}

/** The picture behind the pages of people and members, which are lower. */
export const PictureBackdrop = ({picture, onFail}: PictureBackdropProps) => (
  <Backdrop isLow>
    {place => <Picture source={picture(place.width, place.height)} onFail={onFail} {...place} />}
  </Backdrop>
);

interface BackdropProps {
  isLow?: boolean;
  children: (place: PictureProps) => ReactNode;
}

/** Blurs a picture, and makes it dark enough to read on. */
function Backdrop({isLow, children}: BackdropProps) {
  const window = useWindow();
  const {width, height} = useHeaderSize(isLow);
  // As large as in the header, so that it is loaded once, and then enlarged.
  const scale = window.height / height;
  return (
    <View style={styles.ground} aria-hidden>
      <View style={{width, height, transform: [{scale}], transformOrigin: 'top'}}>
        {children({width, height, blurRadius: 20})}
      </View>
      <View style={styles.shade} />
    </View>
  );
}

type BannerProps = PictureProps & {id: number};

function MovieBanner({id, ...place}: BannerProps) {
  const url = useSelector(state => getMovie(state, {movieId: id}).backdrop);
  return <ImageMovieBanner id={id} url={url} {...place} />;
}

/** That of its video, its own, or its show's. */
function EpisodeBanner({id, ...place}: BannerProps) {
  const episode = useSelector(state => getEpisode(state, {episodeId: id}));
  const [isLost, setIsLost] = useState(false);
  if (episode?.youtube_id) return <Picture source={getPreviewImageUrl(episode.youtube_id)} {...place} />;
  if (isLost && episode) return <ImageShowBanner id={episode.show.id} {...place} />;
  return <ImageEpisodeBanner id={id} onFail={() => setIsLost(true)} {...place} />;
}

const banners = {show: ImageShowBanner, movie: MovieBanner, episode: EpisodeBanner};

const styles = StyleSheet.create({
  ground: {position: 'absolute', inset: 0, overflow: 'hidden', backgroundColor: Colors.darkBackground},
  shade: {position: 'absolute', inset: 0, backgroundColor: PAGE_SHADE},
});
