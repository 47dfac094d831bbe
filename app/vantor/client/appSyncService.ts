import { ApolloLink } from '@apollo/client';
import { AUTH_TYPE, type AuthOptions } from 'aws-appsync-auth-link';
import { createSubscriptionHandshakeLink } from 'aws-appsync-subscription-link';
import { Buffer } from 'buffer';
import { keepSubscribed, type RenewKey } from './keepSubscribed';

// The subscription link encodes its handshake with Node's global Buffer.
globalThis.Buffer ??= Buffer;

/** The subscription link requires a region, although an API key works without one. */
const region = 'aws-east-1';

/** The service sends a sign of life each minute. Two may be missed before the line counts as dead. */
const keepAliveTimeoutMs = 150_000;

/** Runs subscriptions over the service's own socket protocol. */
export function createServiceLink(url: string, currentKey: () => string, renewKey: RenewKey) {
  const auth: AuthOptions = {
    type: AUTH_TYPE.API_KEY,
    // Read again for each subscription.
    get apiKey() {
      return currentKey();
    },
  };
  return ApolloLink.from([
    keepSubscribed(renewKey),
    createSubscriptionHandshakeLink({ url, region, auth, keepAliveTimeoutMs }),
  ]);
}
