import {useState} from 'react';
import {
  getAvatarUrl,
  getBadgePictureUrl,
  getCharacterPictureUrl,
  getEpisodePictureUrl,
  getMemberPictureUrl,
  getMovieBackdropUrl,
  getMoviePictureUrl,
  getPersonPictureUrl,
  getPlatformPictureUrl,
  getSeasonPictureUrl,
  getShowPictureUrl,
  signedPicture,
} from '#/app/services/pictures';
import {useSelector} from '#/app/store';
import {getMember} from '#/sdk/members/selectors';
import {Picture, type PictureProps} from './Picture';
import {TitleTile} from './TitleTile';

export {LossContext, Picture, type PictureProps} from './Picture';
export {TitleTile} from './TitleTile';

interface ThumborImageProps extends PictureProps {
  /** Any address. The image server fetches and resizes it. */
  source: string | null | undefined;
  noPreview?: boolean;
}

/** A picture from the image server, with a blurred preview unless animations are off. */
export function ThumborImage({source, noPreview = false, ...props}: ThumborImageProps) {
  const isCalm = useSelector(state => state.filters.profile.FILTER_PROFILE_OPTION_ANIMATIONS);
  const {width, height, blurRadius} = props;
  // Pictures as small as a poster come as soon as a preview would. Of blurred ones it would be sharp.
  const hasPreview = source && !isCalm && !noPreview && !blurRadius && width > 220;
  return (
    <Picture
      source={source && signedPicture(source, width, height)}
      preview={hasPreview ? signedPicture(source, width, height, true) : undefined}
      tries={3}
      {...props}
    />
  );
}

const clear = {backgroundColor: 'transparent'};

// Pictures of the service's records, by kind. Each is asked for in the size in which it is drawn.

interface OfRecord extends PictureProps {
  id: number;
}
interface OfTitle extends OfRecord {
  /** Shown if the poster can't be loaded. */
  title?: string;
}

export const ImageShowPoster = ({id, title, ...props}: OfTitle) => (
  <Picture
    source={getShowPictureUrl(id, props.width, props.height)}
    fallback={<TitleTile title={title} width={props.width} />}
    {...props}
  />
);

export const ImageSeasonPoster = ({id, season, title, ...props}: OfTitle & {season: number}) => (
  <Picture
    source={getSeasonPictureUrl(id, season, props.width, props.height)}
    fallback={<TitleTile title={title} width={props.width} />}
    {...props}
  />
);

export const ImageMoviePoster = ({id, title, ...props}: OfTitle) => (
  <Picture
    source={getMoviePictureUrl(id, props.width, props.height)}
    fallback={<TitleTile title={title} width={props.width} />}
    {...props}
  />
);

interface TitlePosterProps extends Omit<PictureProps, 'height'> {
  kind: 'show' | 'movie';
  /** From a list. Without an address, the service's own poster is shown. */
  title: {id: number; title: string; poster?: string | null};
}

export function TitlePoster({kind, title: {id, title, poster}, width, ...props}: TitlePosterProps) {
  const size = {width, height: 1.5 * width};
  if (poster) {
    return (
      <ThumborImage
        source={poster}
        fallback={<TitleTile title={title} width={width} />}
        {...size}
        {...props}
      />
    );
  }
  const Own = kind === 'show' ? ImageShowPoster : ImageMoviePoster;
  return <Own id={id} title={title} {...size} {...props} />;
}

export const ImageShowBanner = ({id, ...props}: OfRecord) => (
  <Picture source={getShowPictureUrl(id, props.width, props.height)} {...props} />
);

export const ImageEpisodeBanner = ({id, ...props}: OfRecord) => (
  <Picture source={getEpisodePictureUrl(id, props.width, props.height)} {...props} />
);

/** A movie's backdrop: its own, or the web site's. */
export const ImageMovieBanner = ({id, url, ...props}: OfRecord & {url?: string | null}) => (
  <Picture source={url || getMovieBackdropUrl(id)} {...props} />
);

export const ImageCharacter = ({
  id,
  mediaType = 'show',
  ...props
}: OfRecord & {mediaType?: 'show' | 'movie'}) => (
  <Picture source={getCharacterPictureUrl(id, props.width, props.height, mediaType)} {...props} />
);

export const ImagePerson = ({id, ...props}: OfRecord) => (
  <Picture source={getPersonPictureUrl(id, props.width, props.height)} {...props} />
);

/** A badge's picture. Badges are not rectangular, so it has no background. */
export const ImageBadge = ({id, level, style, ...props}: OfRecord & {level: number}) => (
  <Picture
    source={getBadgePictureUrl(id, props.width, props.height, level)}
    style={[clear, style]}
    {...props}
  />
);

/** A streaming platform's logo. */
export const ImagePlatform = ({id, ...props}: OfRecord) => (
  <Picture source={getPlatformPictureUrl(id, props.width, props.height)} {...props} />
);

const WEEK = 7 * 24 * 60 * 60 * 1000;

interface ImageMemberProps extends OfRecord {
  /** For the member's own picture, which may just have changed. */
  forceRefresh?: boolean;
}

export function ImageMember({id, forceRefresh, ...props}: ImageMemberProps) {
  const {width, height} = props;
  // Fixed, since a new time at each render would load the picture again.
  const [moment] = useState(() => Date.now());
  const own = useSelector(state => getMember(state, {memberId: id})?.avatarEdition ?? 0);
  return (
    <Picture
      source={getMemberPictureUrl(id, width, height, forceRefresh ? moment : undefined)}
      // Changed pictures of others are loaded within a week, and the own one at once.
      edition={Math.floor(moment / WEEK) + own}
      // Clear, since initials may stand below it.
      fallback={<Picture source={getAvatarUrl(id, width)} width={width} height={height} style={clear} />}
      {...props}
    />
  );
}
