/*
 * Checks which failures `attempt` passes on as a refusal, and which leave both answer and refusal
 * undefined.
 */
import {openSdk} from '#/sdk/testing';
import {attempt} from './handle';

const no = (status: number, code: number) => ({status, body: {errors: [{code, text: 'No.'}]}});

// Code 4004 comes with 400, 429 and 502 but counts with 400 alone: the status matters, too.
test.each([
  ['says no', no(400, 4004), 4004],
  ['refuses the token', no(400, 2001), undefined],
  ['is busy', no(429, 4004), undefined],
  ['is broken', no(502, 4004), undefined],
  ['is hidden by the page of a hotel', {status: 403, body: '<h1>Welcome</h1>'}, undefined],
  ['can’t be reached', {status: 0}, undefined],
])('a service that %s', async (_, rule, reason) => {
  await openSdk({path: 'reports/update', ...rule});
  const {answer, refusal} = await attempt('reports').doAskUpdate({id: 1, type: 'show'});
  expect([answer, refusal?.errorCode]).toEqual([undefined, reason]);
});
