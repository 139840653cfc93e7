import {PosterGrid, ShowPosterCell} from '../poster';

const shows = Array.from({length: 2000}, (_, index) => 1 + (index % 700));

export const Posters = () => (
  <PosterGrid
    data={shows}
    renderItem={(id, index) => <ShowPosterCell id={id} index={index} title={`Show ${id}`} />}
  />
);
