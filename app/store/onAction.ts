import type {Middleware} from '@reduxjs/toolkit';
import {useEffect, useEffectEvent} from 'react';
import {signed} from '#/sdk/core/slice';
import {report} from './failures';
import type {Payloads} from './payloads';
import type {RootState} from './state';

type Reaction<T extends keyof Payloads> = (payload: Payloads[T], before: RootState) => void;

const reactions = new Map<string, Set<Reaction<never>>>();

/**
 * Runs after each action of a type, once, with the state it found. Those who watch the state from outside miss the
 * first of two actions when another listener answers it with the second.
 *
 * Returns the unsubscribe function.
 */
export function onAction<T extends keyof Payloads>(type: T, react: Reaction<T>): () => void {
  const ofType = reactions.get(type) ?? new Set();
  reactions.set(type, ofType.add(react));
  return () => void ofType.delete(react);
}

/** Reacts to an action while the component is mounted. */
export function useOnAction<T extends keyof Payloads>(type: T, react: Reaction<T>): void {
  const latest = useEffectEvent(react);
  useEffect(() => onAction<T>(type, (payload, before) => latest(payload, before)), [type]);
}

/** The middleware that tells others what has happened. It is the last one, next to the state itself. */
export const reacting: Middleware = store => next => action => {
  const {type, payload} = action as {type: string; payload: never};
  const before = store.getState();
  const result = next(signed(action as object));
  for (const react of [...(reactions.get(type) ?? [])]) {
    try {
      react(payload, before);
    } catch (error) {
      // The action has happened, and the other reactions must run.
      report(error, action);
    }
  }
  return result;
};
