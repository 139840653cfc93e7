/*
 * Registers and removes push subscriptions and reads the live radio through `rest`, so a refusal
 * by the service arrives as a `RestError`.
 */
import {DeviceConfig} from '../deviceConfig';
import {rest} from './rest';

export interface PushSubscription {
  subscription: {id: number; type: string};
}

/** Push subscriptions of this device, and what the radio plays. */
export const device = {
  // The device's own udid steps in for null or undefined, but not for an empty string, which `??`
  // keeps.
  postPushSubscription: (type: string, devicetoken: string | number, udid?: string | null) =>
    rest.post<PushSubscription>('push/subscription', {
      type,
      devicetoken,
      udid: udid ?? DeviceConfig.getUdid(),
      appversion: DeviceConfig.getVersion(),
      deviceversion: DeviceConfig.getDeviceVersion(),
      devicemodel: DeviceConfig.getDeviceModel(),
    }),

  deletePushSubscription: (id: number) => rest.remove<unknown>('push/subscription', {id}),

  getRadioLive: () => rest.get<{title?: string}>('radio/live'),
};
