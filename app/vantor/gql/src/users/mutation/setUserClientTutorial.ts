import { graphql } from 'app/vantor/gql/graphql';

/** Remembers that a member has seen a tutorial. */
export const SET_USER_CLIENT_TUTORIAL = graphql(`
  mutation SetUserClientTutorialSettings($input: UserClientTutorialSettingsInput!) {
    setUserClientTutorialSettings(input: $input) {
      id
      redesignTutorials {
        type
        value
      }
    }
  }
`);
