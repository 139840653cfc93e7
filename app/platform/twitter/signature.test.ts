/*
 * Signs one fixed request with `authorize` and looks for the known signature in the header that it
 * returns.
 */
import {authorize} from './signature';

test("a request is signed as Twitter's documentation has it", () => {
  // The nonce and the time are fixed too, because they are part of the signed text: another value
  // would give another signature.
  const params = {
    status: 'Hello Ladies + Gentlemen, a signed OAuth request!',
    include_entities: 'true',
    oauth_consumer_key: 'xvz1evFS4wEEPTGEFPHBog',
    oauth_nonce: 'kYjzVBB8Y0ZFabxSWbWovY3uYSQ2pTgmZeNu2VS4cg',
    oauth_signature_method: 'HMAC-SHA1',
    oauth_timestamp: '1318622958',
    oauth_token: '370773112-GmHxMAgYyLbNEtIKZeRNFsMKPR9EyMZeS9weJAEb',
    oauth_version: '1.0',
  };
  const secrets = {
    app: 'kAcSOqF21Fu85e7zjz7ZN2U4ZRhfV3WpwPAoE3Z7kBw',
    token: 'LswwdoUaIvS8ltyTt5jkRh4J50vUPVVHtR2YPi5kE',
  };
  // The signature is encoded once more in the header, so its `+` shows as `%2B` and its closing
  // `=` as `%3D`.
  expect(authorize('https://api.twitter.com/1.1/statuses/update.json', params, secrets)).toContain(
    'oauth_signature="hCtSmYh%2BiHYCEqBWrE7C7hYmtUk%3D"',
  );
});
