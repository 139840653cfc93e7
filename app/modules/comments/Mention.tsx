import {useEffect, useState} from 'react';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {TextPart} from '#/app/theme/typography';
import type {Friend} from '#/sdk/shows/types';
import {useVisit} from './useVisit';

type Found = Pick<Friend, 'id' | 'login'>;

/** By the name as it was typed. Nothing after a failure, and null if nobody has it. */
const known = new Map<string, Promise<Found | null | undefined>>();

/** A name is asked for once, unless nobody was found. */
function findNamed(typed: string) {
  const cached = known.get(typed);
  if (cached) return cached;
  const asked = handle('friends')
    .doFindMember({login: typed})
    .then(answer => {
      const found = answer?.payload.members[0];
      if (found?.login.toLowerCase() === typed.toLowerCase()) return found;
      known.delete(typed);
      return answer && null;
    });
  known.set(typed, asked);
  return asked;
}

/** Names may end in a sign, such as "ada-". Where nobody has that name, the sign belongs to the sentence. */
async function findMember(typed: string): Promise<Found | undefined> {
  const names = new Set([
    typed,
    typed.replace(/(?<=.)[._-]$/, ''),
    typed.replace(/(?<=[a-z\d])[._-]+$/i, ''),
  ]);
  for (const name of names) {
    const found = await findNamed(name);
    if (found !== null) return found;
  }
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
  const name = `@${member.login}`;
  return (
    <>
      <TextPart color={Colors.lightText} role="link" onPress={() => visit(member.login, member.id)}>
        {name}
      </TextPart>
      {text.slice(name.length)}
    </>
  );
}
