import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {getMemberSocioDemo} from '#/sdk/members/selectors';

/** What the service knows of the member's life. Empty until it has answered. */
export function useSocioDemo() {
  const held = useSelector(state => getMemberSocioDemo(state));
  const {result} = useLoad(() => handle('members').doFetchMemberSocioDemo(), []);
  // Other reads of the member leave it out.
  return held ?? result?.payload.sociodemo ?? {};
}
