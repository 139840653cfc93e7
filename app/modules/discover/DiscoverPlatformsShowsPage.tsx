import type {ScreenProps} from '#/app/services/routes';
import {NO_RECORDS} from '#/sdk/core/records';
import {ShowsGrid} from './ShowsGrid';

/** Shows that the page before has found. */
export const DiscoverPlatformsShowsPage = ({route: {params}}: ScreenProps<'DiscoverPlatformsShowsPage'>) => (
  <ShowsGrid title={params.title ?? ''} shows={params.shows ?? NO_RECORDS} />
);
