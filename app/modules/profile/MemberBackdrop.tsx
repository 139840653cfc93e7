import {signedPicture} from '#/app/services/pictures';
import {useSelector} from '#/app/store';
import {getMember} from '#/sdk/members/selectors';
import {PictureBackdrop} from '../titles/PageBackdrop';

interface MemberBackdropProps {
  userId: number;
  /** The local address of a banner that the service doesn't have yet. */
  picked?: string;
}

/** A member's banner, or else their picture, behind all that is about them. */
export function MemberBackdrop({userId, picked}: MemberBackdropProps) {
  const {profile_banner, avatar} = useSelector(state => getMember(state, {memberId: userId})) ?? {};
  const source = profile_banner || avatar;
  return (
    <PictureBackdrop
      picture={(width, height) => picked ?? (source && signedPicture(source, width, height))}
    />
  );
}
