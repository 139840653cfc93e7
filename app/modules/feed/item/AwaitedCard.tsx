import {type ReactNode, useState} from 'react';
import {View} from 'react-native';
import {useSelector} from '#/app/store';
import {useLoad} from '#/app/store/useLoad';
import {getSubject, type Subject} from '#/sdk/timelines/subjects';
import {cardStyle} from './Card';
import {useCardHeight} from './cardHeight';
import {fetchSubject} from './subject';

interface AwaitedCardProps {
  subject: Subject;
  /** Whoever did something with it. */
  userId: number;
  isSingle: boolean;
  /** The service doesn't show it, or has it no more. */
  onRefused: () => void;
  /** The card, for when there is no more to be had than is known. */
  children: ReactNode;
}

/** Of these the service has said all, however little that may be. */
const answered = new Set<string>();

/** Keeps the place of a card free until its record has come, so that nothing moves then. */
export function AwaitedCard({subject, userId, isSingle, onRefused, children}: AwaitedCardProps) {
  const {kind, id} = subject;
  const name = `${kind} ${id}`;
  const height = useCardHeight(kind, isSingle);
  const isKnown = useSelector(state => getSubject(state, subject) !== undefined);
  const {state} = useLoad(async () => {
    if (isKnown && answered.has(name)) return true;
    const isThere = await fetchSubject(subject, userId);
    if (isThere) answered.add(name);
    if (isThere === false) onRefused();
    return isThere;
  }, [kind, id]);
  // The card stays while the service is asked again.
  const [hasWaited, setHasWaited] = useState(() => answered.has(name));
  if (state !== 'loading' && !hasWaited) setHasWaited(true);
  if (isKnown && hasWaited) return children;
  return <View style={[cardStyle, {height}]} />;
}
