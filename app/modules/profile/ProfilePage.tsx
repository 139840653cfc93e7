import {useMyId} from '#/app/store';
import {Profile} from './Profile';

/** The signed-in member's own page, the first of its tab. */
export function ProfilePage() {
  const me = useMyId();
  return me !== null && <Profile key={me} userId={me} isTab />;
}
