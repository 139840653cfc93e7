import {randomUUID} from 'expo-crypto';
import {openAuthSessionAsync} from 'expo-web-browser';
import {authorize} from './signature';
import type {SignInWithTwitter} from './types';

export type * from './types';

const HOST = 'https://api.twitter.com/oauth';
const BACK = 'tellvantis://twitter';

type Params = Record<string, string>;

export const signInWithTwitter: SignInWithTwitter = async ({key, secret}) => {
  async function ask(step: string, params: Params, token?: string) {
    const url = `${HOST}/${step}`;
    const all = {
      ...params,
      oauth_consumer_key: key,
      oauth_nonce: randomUUID().replaceAll('-', ''),
      oauth_signature_method: 'HMAC-SHA1',
      oauth_timestamp: `${Math.floor(Date.now() / 1000)}`,
      oauth_version: '1.0',
    };
    const headers = {Authorization: authorize(url, all, {app: secret, token})};
    const answer = await fetch(url, {method: 'POST', headers});
    return answer.ok ? new URLSearchParams(await answer.text()) : null;
  }

  const request = await ask('request_token', {oauth_callback: BACK});
  const oauth_token = request?.get('oauth_token');
  if (!oauth_token) return null;
  const session = await openAuthSessionAsync(`${HOST}/authenticate?oauth_token=${oauth_token}`, BACK);
  if (session.type !== 'success') return null;
  const said = new URL(session.url).searchParams;
  const oauth_verifier = said.get('oauth_verifier');
  // An answer to another sign-in doesn't count.
  if (!oauth_verifier || said.get('oauth_token') !== oauth_token) return null;

  const secretOfRequest = request?.get('oauth_token_secret') ?? undefined;
  const access = await ask('access_token', {oauth_token, oauth_verifier}, secretOfRequest);
  const authToken = access?.get('oauth_token');
  const authTokenSecret = access?.get('oauth_token_secret');
  if (!authToken || !authTokenSecret) return null;
  return {userName: access?.get('screen_name') ?? '', authToken, authTokenSecret};
};
