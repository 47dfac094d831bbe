/*
 * Removes a subscription and returns what remains in the same shape as the query and the add
 * mutation.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { SUBSCRIPTIONS_DETAILS_FIELDS } from '../fragments/subscriptionsDetailsFields';

export const REMOVE_SUBSCRIPTION = graphql(
  `
    mutation RemoveSubscription($input: SubscriptionInput!) {
      removeSubscription(input: $input) {
        ...subscriptionsDetailsFields
      }
    }
  `,
  SUBSCRIPTIONS_DETAILS_FIELDS,
);
