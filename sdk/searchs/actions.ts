import {api, type Query} from '../core/client';
import type {Request} from '../core/request';
import {list, number} from '../core/schema';
import {member} from '../members/schema';
import {movie} from '../movies/schema';
import {show} from '../shows/schema';

const shows = list(show());
const movies = list(movie());

/** For screens to come: none asks for it yet. */
export const doSearchAll =
  ({query}: {query: string}): Request<'SEARCH_ALL'> =>
  async dispatch => {
    const queryTrimed = query.trim().toLowerCase();
    const wanted = {shows: shows([]), movies: movies([]), users: list(member())([])};
    const found = await api.get('search/all', {query: queryTrimed}, wanted);
    return dispatch({type: 'SEARCH_ALL', payload: {query, queryTrimed, ...found}});
  };

// Both take `text`, `limit`, `offset` and the filters, as the service names them.

export const doSearchShows =
  (params: Query): Request<'SEARCH_SHOWS'> =>
  async dispatch => {
    const found = await api.get('search/shows', params, {shows: shows(), total: number()});
    return dispatch({type: 'SEARCH_SHOWS', payload: {...params, ...found}});
  };

export const doSearchMovies =
  (params: Query): Request<'SEARCH_MOVIES'> =>
  async dispatch => {
    const found = await api.get('search/movies', params, {movies: movies(), total: number()});
    return dispatch({type: 'SEARCH_MOVIES', payload: {...params, ...found}});
  };

interface TitleParams {
  title: string;
  order?: string;
  nbpp?: number;
  page?: number;
}

/** Finds shows by a text anywhere in the title. */
export const doShowsSearch =
  ({title, ...rest}: TitleParams): Request<'SEARCH_SHOWS'> =>
  async dispatch => {
    const titleTrimed = `%${title.trim().toLowerCase()}%`;
    const query = {title: titleTrimed, summary: false, order: 'title', nbpp: 5, page: 1, ...rest};
    const found = await api.get('shows/search', query, {shows: shows()});
    return dispatch({type: 'SEARCH_SHOWS', payload: {title, titleTrimed, ...found}});
  };
