import { graphql } from 'app/vantor/gql/graphql';

/** Requests an emailed report of who viewed a post. */
export const GET_MULTI_APP_WHO_VIEWED = graphql(`
  query GetMultiAppWhoViewed($input: MultiAppWhoViewedInput!) {
    getMultiAppWhoViewed(input: $input)
  }
`);
