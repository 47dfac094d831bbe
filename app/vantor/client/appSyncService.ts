import { ApolloLink } from '@apollo/client';
import { BaseHttpLink } from '@apollo/client/link/http';
import { AUTH_TYPE, type AuthOptions, createAuthLink } from 'aws-appsync-auth-link';
import { createSubscriptionHandshakeLink } from 'aws-appsync-subscription-link';

/** Requires a region, though an API key is valid without one. */
const region = 'aws-east-1';

/** Requests are posted to the address as it is; subscriptions go by the service's own live protocol. */
export function createServiceLink(url: string, apiKey: string) {
  const auth: AuthOptions = { type: AUTH_TYPE.API_KEY, apiKey };
  const service = { url, region, auth };
  return ApolloLink.from([
    createAuthLink(service),
    createSubscriptionHandshakeLink(service, new BaseHttpLink({ uri: url })),
  ]);
}
