import { ApolloLink } from '@apollo/client';
import { BaseHttpLink } from '@apollo/client/link/http';
import { AUTH_TYPE, type AuthOptions, createAuthLink } from 'aws-appsync-auth-link';
import { createSubscriptionHandshakeLink } from 'aws-appsync-subscription-link';
import { Buffer } from 'buffer';
import { keepSubscribed } from './keepSubscribed';

// The subscription link encodes its handshake with Node's global Buffer.
globalThis.Buffer ??= Buffer;

/** The auth link requires a region, although an API key works without one. */
const region = 'aws-east-1';

/** Posts queries and mutations to `url`; subscriptions use the service's own socket protocol. */
export function createServiceLink(url: string, apiKey: string) {
  const auth: AuthOptions = { type: AUTH_TYPE.API_KEY, apiKey };
  const service = { url, region, auth };
  return ApolloLink.from([
    keepSubscribed(),
    createAuthLink(service),
    createSubscriptionHandshakeLink(service, new BaseHttpLink({ uri: url })),
  ]);
}
