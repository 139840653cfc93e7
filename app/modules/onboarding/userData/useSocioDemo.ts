import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {getMemberSocioDemo} from '#/sdk/members/selectors';

/** What the service knows of the member's life. Nothing until it has answered; empty if it couldn't. */
export function useSocioDemo() {
  const known = useSelector(state => getMemberSocioDemo(state));
  const {state, result} = useLoad(() => handle('members').doFetchMemberSocioDemo(), []);
  // Other reads of the member leave it out.
  return known ?? (state === 'loading' ? undefined : (result?.payload.sociodemo ?? {}));
}
