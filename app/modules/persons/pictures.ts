import {getMoviePictureUrl, getPersonPictureUrl, getShowPictureUrl} from '#/app/services/pictures';
import type {Person} from '#/sdk/persons/types';

type PictureOf = (width: number, height: number) => string | undefined;

export const pictureOf =
  (personId: number): PictureOf =>
  (width, height) =>
    getPersonPictureUrl(personId, width, height);

/** The picture for somebody who has none: that of what they were in last. */
export const pictureOfWork =
  (person?: Partial<Person>): PictureOf =>
  (width, height) => {
    const last = person?.last;
    if (last?.show) return getShowPictureUrl(last.show.id, width, height);
    return last?.movie && getMoviePictureUrl(last.movie.id, width, height);
  };
