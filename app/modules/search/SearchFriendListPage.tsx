/*
 * Opens the friend search for the route's member, passing no id for the main user.
 */
import type {ScreenProps} from '#/app/services/routes';
import {FriendSearch} from './FriendSearch';

export const SearchFriendListPage = ({route: {params}}: ScreenProps<'SearchFriendListPage'>) => (
  <FriendSearch memberId={params.isMainUser ? undefined : params.userId} />
);
