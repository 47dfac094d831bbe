/*
 * Adds a subscription and returns the full subscriptions object, so lists can be refreshed without
 * a second query.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { SUBSCRIPTIONS_DETAILS_FIELDS } from '../fragments/subscriptionsDetailsFields';

export const ADD_SUBSCRIPTION = graphql(
  `
    mutation addSubscription($input: SubscriptionInput!) {
      addSubscription(input: $input) {
        ...subscriptionsDetailsFields
      }
    }
  `,
  SUBSCRIPTIONS_DETAILS_FIELDS,
);
