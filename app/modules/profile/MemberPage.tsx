/*
 * Shows the profile of the member in the route, keyed by id, so that another member starts with
 * fresh state.
 */
import type {ScreenProps} from '#/app/services/routes';
import {Profile} from './Profile';

export const MemberPage = ({route: {params}}: ScreenProps<'MemberPage'>) => (
  <Profile key={params.userId} {...params} />
);
