import {useEffect, useState} from 'react';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {TextPart} from '#/app/theme/typography';
import type {Friend} from '#/sdk/shows/types';
import {useVisit} from './useVisit';

type Found = Pick<Friend, 'id' | 'login'>;

/** By the name as it was typed. */
const known = new Map<string, Promise<Found | undefined>>();

/** A name is asked for once, unless nobody was found. */
function findMember(typed: string): Promise<Found | undefined> {
  const cached = known.get(typed);
  if (cached) return cached;
  const asked = handle('friends')
    .doFindMember({login: typed})
    .then(answer => {
      const found = answer?.payload.members[0];
      if (found?.login.toLowerCase() === typed.toLowerCase()) return found;
      known.delete(typed);
    });
  known.set(typed, asked);
  return asked;
}

/** A member's name within a text: "@ada" leads to her page. Other words that begin so stay words. */
export function Mention({text}: {text: string}) {
  const [member, setMember] = useState<Found>();
  const visit = useVisit();
  useEffect(() => {
    let isShown = true;
    void findMember(text.slice(1)).then(found => isShown && setMember(found));
    return () => {
      isShown = false;
    };
  }, [text]);
  if (!member || !visit) return text;
  return (
    <TextPart color={Colors.lightText} role="link" onPress={() => visit(member.login, member.id)}>
      {`@${member.login}`}
    </TextPart>
  );
}
