import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SetUserChatInactiveTimeMinutesMutation,
  SetUserChatInactiveTimeMinutesMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Sets how long a member must be away before chat messages are notified. */
export const SET_USER_CHAT_INACTIVE_TIME_MINUTES: TypedDocumentNode<
  SetUserChatInactiveTimeMinutesMutation,
  SetUserChatInactiveTimeMinutesMutationVariables
> = gql`
  mutation SetUserChatInactiveTimeMinutes($input: UserChatInactiveTimeMinutesInput!) {
    setUserChatInactiveTimeMinutes(input: $input) {
      id
      chatInactiveTimeMinutes
    }
  }
`;
