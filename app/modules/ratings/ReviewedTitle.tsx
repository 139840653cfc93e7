import type {ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';
import {ImageEpisodeBanner, ImageMovieBanner, ImageShowBanner, Picture} from '#/app/components/ui/picture';
import {counted, mediumDate} from '#/app/services/format';
import type {Routes} from '#/app/services/routes';
import {useSelector} from '#/app/store';
import {getEpisodeCode} from '#/app/store/selectors/episodes';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextBody, TextName, TextPart} from '#/app/theme/typography';
import {getMovie} from '#/sdk/movies/selectors';
import {countSeasons} from '#/sdk/shows/seasons';
import {getEpisode, getShow} from '#/sdk/shows/selectors';
import {getPreviewImageUrl} from '../player/videoAddresses';

type Reviewed = Routes['AddReviewPage'];

const size = {width: 80, height: 45, style: {borderRadius: Corners.medium}};

/** Names what is reviewed, with a picture and a line of facts. */
export const ReviewedTitle = ({type, ...title}: Reviewed) => {
  const Title = titles[type];
  return <Title {...title} />;
};

type TitleProps = Omit<Reviewed, 'type'>;

function Episode({id, title}: TitleProps) {
  const episode = useSelector(state => getEpisode(state, {episodeId: id}));
  const place = useSelector(state => episode && getEpisodeCode(state, episode));
  const {youtube_id: video, code, special} = episode ?? {};
  const label = special ? `★ ${place}` : place;
  return (
    <Line
      picture={
        video ? (
          <Picture source={getPreviewImageUrl(video)} {...size} />
        ) : (
          <ImageEpisodeBanner id={id} {...size} />
        )
      }
      title={episode?.show.title ?? title}
      detail={label === code && code}
      facts={[label !== code && label, episode?.title].filter(Boolean).join('\n')}
    />
  );
}

function Show({id, title}: TitleProps) {
  const show = useSelector(state => getShow(state, {showId: id}));
  const year = Number(show.creation ?? 0);
  const seasons = countSeasons(show);
  const episodes = Number(show.episodes ?? 0);
  const facts = [
    year > 0 && String(year),
    (seasons > 1 || (seasons > 0 && episodes > 0)) && counted('Feed.season.type', seasons),
    episodes > 0 && counted('Feed.episode.type', episodes),
  ];
  return (
    <Line
      picture={<ImageShowBanner id={id} {...size} />}
      title={show.title ?? title}
      facts={facts.filter(Boolean).join('\u00a0\u00a0')}
    />
  );
}

function Movie({id, title}: TitleProps) {
  const movie = useSelector(state => getMovie(state, {movieId: id}));
  return (
    <Line
      picture={<ImageMovieBanner id={id} url={movie.backdrop} {...size} />}
      title={movie.title ?? title}
      facts={mediumDate(movie.release_date)}
    />
  );
}

const titles = {episode: Episode, show: Show, movie: Movie};

interface LineProps {
  picture: ReactElement;
  title?: string;
  detail?: string | false;
  facts?: string;
}

const Line = ({picture, title, detail, facts}: LineProps) => (
  <View style={styles.line}>
    {picture}
    <View style={styles.texts}>
      <TextName font="semibold" numberOfLines={2}>
        {title}
        {detail ? <TextPart color={Colors.lightText}>{`\u00a0\u00a0${detail}`}</TextPart> : null}
      </TextName>
      {facts ? <TextBody numberOfLines={3}>{facts}</TextBody> : null}
    </View>
  </View>
);

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: MARGIN,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.line,
  },
  texts: {flex: 1, gap: 2},
});
