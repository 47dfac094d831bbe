/*
 * Loads followed hashtags, rooms, users and saved searches; takes the same input type as adding
 * and removing.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { SUBSCRIPTIONS_DETAILS_FIELDS } from '../fragments/subscriptionsDetailsFields';

export const GET_SUBSCRIPTIONS = graphql(
  `
    query GetSubscriptions($input: SubscriptionInput!) {
      getSubscriptions(input: $input) {
        ...subscriptionsDetailsFields
      }
    }
  `,
  SUBSCRIPTIONS_DETAILS_FIELDS,
);
