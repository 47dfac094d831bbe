import { graphql } from 'app/vantor/gql/graphql';

/** Sets how long a member must be away before chat messages are notified. */
export const SET_USER_CHAT_INACTIVE_TIME_MINUTES = graphql(`
  mutation SetUserChatInactiveTimeMinutes($input: UserChatInactiveTimeMinutesInput!) {
    setUserChatInactiveTimeMinutes(input: $input) {
      id
      chatInactiveTimeMinutes
    }
  }
`);
