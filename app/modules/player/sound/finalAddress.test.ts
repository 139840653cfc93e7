import {findFinalAddress} from './finalAddress';

/** Tells of its headers before it knows where they came from, as React Native's does. */
class PhonesRequest {
  static HEADERS_RECEIVED = 2;
  readyState = 0;
  responseURL?: string;
  onreadystatechange = () => {};
  open = () => {};
  send() {
    this.readyState = PhonesRequest.HEADERS_RECEIVED;
    this.onreadystatechange();
    this.responseURL = 'https://moved.example/live';
  }
  abort = () => {
    this.responseURL = undefined;
  };
}

test('a stream that has moved is found on phones', async () => {
  Object.assign(globalThis, {XMLHttpRequest: PhonesRequest});
  expect(await findFinalAddress('https://radio.example/live')).toBe('https://moved.example/live');
});
