import {View} from 'react-native';
import {useLoad} from '#/app/store/useLoad';
import type {Subject} from '#/sdk/timelines/subjects';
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
}

/** Keeps the place of a card free until its record has come, so that nothing moves then. */
export function AwaitedCard({subject, userId, isSingle, onRefused}: AwaitedCardProps) {
  const {kind, id} = subject;
  useLoad(async () => {
    const isThere = await fetchSubject(subject, userId);
    if (isThere === false) onRefused();
    return isThere;
  }, [kind, id]);
  return <View style={[cardStyle, {height: useCardHeight(kind, isSingle)}]} />;
}
