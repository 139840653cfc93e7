import {StyleSheet, View} from 'react-native';
import {getLanguageName, getString, type TranslationKey} from '#/app/i18n';
import {capitalize, plural, readableDuration} from '#/app/services/format';
import {handle} from '#/app/store/handle';
import {MARGIN} from '#/app/theme/layout';
import {TextBody} from '#/app/theme/typography';
import type {Movie} from '#/sdk/movies/types';
import {Dates} from '../titles/Dates';
import {Description} from '../titles/Description';
import {type InfoLine, InfoLines} from '../titles/InfoLines';
import {RatingsRow} from '../titles/RatingsRow';

/** What there is to know about a movie: how it is liked, when it came out, who made it, what it is about. */
export function MovieDetails({movie}: {movie: Partial<Movie>}) {
  const {id: movieId, user, notes, release_date, followers, synopsis, tagline} = movie;
  if (!movieId || !user) return null;
  const isWatched = user.status === 1;
  return (
    <View style={styles.details}>
      <RatingsRow
        mean={notes?.mean || undefined}
        rating={isWatched ? (notes?.user ?? 0) : undefined}
        question={getString('Modal.rating.movie.title')}
        onRate={isWatched ? note => void handle('movies').doRateMovie({movieId, note}) : undefined}
      />
      <Dates date={release_date} watched={isWatched ? user.date : undefined} views={followers} />
      <InfoLines lines={linesOf(movie)} />
      {Boolean(synopsis && tagline) && (
        <TextBody font="italic" numberOfLines={2}>
          {tagline}
        </TextBody>
      )}
      <Description>{synopsis}</Description>
    </View>
  );
}

/** By the codes that the service uses. */
const languages: Record<string, TranslationKey> = {
  original: 'Movie.original.title',
  fr: 'Movie.fr.title',
  en: 'Movie.en.title',
  de: 'Movie.de.title',
  es: 'Movie.es.title',
  pt: 'Movie.pt.title',
  'pt-br': 'Movie.pt.title',
  ptBr: 'Movie.pt.title',
  it: 'Movie.it.title',
  nl: 'Movie.nl.title',
  pl: 'Movie.pl.title',
};

function linesOf({director, genres = [], length, language, other_title: other}: Partial<Movie>): InfoLine[] {
  const duration = readableDuration(length, 'seconds');
  const label = other && languages[other.language];
  return [
    [getString('Movie.director'), director],
    [plural('Show.genre.info.title', genres.length), capitalize(genres.join(', '))],
    [getString('Movie.time.info.title'), duration === '-' ? undefined : duration],
    [getString('Movie.language'), language && capitalize(getLanguageName(language))],
    [label ? getString(label) : '', other?.title],
  ];
}

const styles = StyleSheet.create({details: {gap: 14, paddingHorizontal: MARGIN}});
