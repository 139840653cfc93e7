/*
 * Fills a `PosterGrid` with 2000 numbered shows, and answers a refresh with a promise that
 * resolves after 1.5 seconds.
 */
import {PosterGrid, ShowPosterCell} from '../poster';

export const shows = Array.from({length: 2000}, (_, index) => index + 1);

export const Posters = () => (
  <PosterGrid
    data={shows}
    onRefresh={() => new Promise(resolve => setTimeout(resolve, 1500))}
    renderItem={(id, index) => <ShowPosterCell id={id} index={index} title={`Show ${id}`} />}
  />
);
