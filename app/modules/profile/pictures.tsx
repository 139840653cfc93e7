import {useState} from 'react';
import {PhotoSheet} from '#/app/components/ui/photoSheet';
import {formatString, getString} from '#/app/i18n';
import {picturePart} from '#/app/platform/picturePart';
import {events} from '#/app/services/events';
import {getMemberPictureUrl} from '#/app/services/pictures';
import {removeImageFileFromCache} from '#/app/services/storage/images';
import {handle} from '#/app/store/handle';
import type {CachedMember} from '#/sdk/members/types';
import {alertOutcome} from '../reports';

type Kind = 'avatar' | 'banner';

export type Pictures = ReturnType<typeof usePictures>;

/** The pictures that the signed-in member chooses for their page. They show while they are uploaded. */
export function usePictures({id}: CachedMember) {
  const [picked, setPicked] = useState<Partial<Record<Kind, string>>>({});
  const [wanted, choose] = useState<Kind>();
  async function take(kind: Kind, path: string) {
    setPicked(now => ({...now, [kind]: path}));
    const picture = await picturePart(path, `${kind}.jpg`);
    const members = handle('members');
    const sent = await (kind === 'avatar' ? members.doUploadAvatar : members.doUploadBanner)({picture});
    if (!sent) {
      setPicked(now => ({...now, [kind]: undefined}));
      return alertOutcome(getString('Modal.error.oups.title'));
    }
    if (kind === 'banner') return;
    removeImageFileFromCache(getMemberPictureUrl(id, 28, 28));
    events.emit('refreshFeedEvent');
  }
  return {picked, wanted, choose, take};
}

/** The name of the button for a picture: "Add profile picture", or "Update" where there is one. */
export function nameOfChange(kind: Kind, {avatar, profile_banner}: CachedMember, {picked}: Pictures): string {
  const hasOne = picked[kind] ?? (kind === 'avatar' ? avatar : profile_banner);
  return formatString(
    hasOne ? 'Profile.picture.action.modify.text' : 'Profile.picture.action.add.text',
    getString(`Profile.picture.type.${kind}`),
  );
}

const BANNER = {width: 1440, height: 320};

/** Asks where the wanted picture comes from. */
export const PictureSheet = ({member, pictures}: {member: CachedMember; pictures: Pictures}) => {
  const {wanted, choose, take} = pictures;
  // Stays what it was while the sheet closes.
  const [kind, setKind] = useState<Kind>('avatar');
  if (wanted && wanted !== kind) setKind(wanted);
  return (
    <PhotoSheet
      isOpen={wanted !== undefined}
      description={nameOfChange(kind, member, pictures)}
      onClose={() => choose(undefined)}
      onPick={path => void take(kind, path)}
      crop={kind === 'banner' ? BANNER : undefined}
    />
  );
};
