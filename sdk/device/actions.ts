/*
 * Subscribes the device to pushes, ends such a subscription, and asks what the radio plays. The
 * requests are awaited before their action is dispatched, so a failed one leaves the state alone.
 */
import {api} from '../core/client';
import type {Request} from '../core/request';
import {encodedText, needed, number, record, text} from '../core/schema';
import type {PushSubscription} from './types';

/**
 * Without a type the subscription reads as missing; the id may be absent, though `doEndPush` has
 * nothing else to name the subscription by.
 */
const subscription = record<PushSubscription>({type: needed(text()), id: number()});

interface Device {
  devicetoken: string | number;
  udid: string;
  appversion: string;
  deviceversion: string;
  devicemodel: string;
}

/** Subscribes this device to the messages of one type. */
export const doSubscribePush =
  ({
    type,
    devicetoken,
    udid,
    appversion,
    deviceversion,
    devicemodel,
  }: Device & {type: string}): Request<'PUSH_SUBSCRIBED'> =>
  async dispatch => {
    const device = {devicetoken, udid, appversion, deviceversion, devicemodel};
    const payload = await api.tell('push/subscription', {type, ...device}, {subscription: subscription()});
    return dispatch({type: 'PUSH_SUBSCRIBED', payload});
  };

export const doEndPush =
  ({type, id}: PushSubscription): Request<'PUSH_ENDED'> =>
  async dispatch => {
    await api.remove('push/subscription', {id});
    // The payload is built from the arguments, since nothing is read from the answer to the
    // removal.
    return dispatch({type: 'PUSH_ENDED', payload: {subscription: {type, id}}});
  };

/** Fetches what the radio plays now. */
export const doFetchRadioLive = (): Request<'FETCH_RADIO_LIVE'> => async dispatch => {
  const payload = await api.get('radio/live', {}, {title: encodedText()});
  return dispatch({type: 'FETCH_RADIO_LIVE', payload});
};
