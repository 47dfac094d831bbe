import { graphql } from 'app/vantor/gql/graphql';

/** A member's client settings; by default the signed-in member's. */
export const GET_USER_CLIENT_SETTING = graphql(`
  query GetClientSettings($userId: Int) {
    getUserClientSettings(userId: $userId) {
      id
      tutorials
      rooms
      homefeedList
      termsAndConditionsAccepted
      redesignTutorials {
        type
        value
      }
    }
  }
`);
