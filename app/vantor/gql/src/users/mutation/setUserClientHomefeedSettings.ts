import { graphql } from 'app/vantor/gql/graphql';

/** Sets the list that the home screen opens with. */
export const SET_USER_CLIENT_HOMEFEED_SETTINGS = graphql(`
  mutation SetUserClientHomefeedSettings($input: UserClientHomefeedSettingsInput!) {
    setUserClientHomefeedSettings(input: $input) {
      id
      homefeedList
    }
  }
`);
