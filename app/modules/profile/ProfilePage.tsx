import {useMyId, useSelector} from '#/app/store';
import {Profile} from './Profile';

/** The signed-in member's own page, the first of its tab. */
export function ProfilePage() {
  const me = useMyId();
  // The phone knows it before the member's record has come.
  const login = useSelector(({user, accounts}) => accounts[user.token || '']?.login);
  return me !== null && <Profile key={me} userId={me} title={login} isTab />;
}
