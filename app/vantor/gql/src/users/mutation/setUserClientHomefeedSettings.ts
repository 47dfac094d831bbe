import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SetUserClientHomefeedSettingsMutation,
  SetUserClientHomefeedSettingsMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Sets the list that the home screen opens with. */
export const SET_USER_CLIENT_HOMEFEED_SETTINGS: TypedDocumentNode<
  SetUserClientHomefeedSettingsMutation,
  SetUserClientHomefeedSettingsMutationVariables
> = gql`
  mutation SetUserClientHomefeedSettings($input: UserClientHomefeedSettingsInput!) {
    setUserClientHomefeedSettings(input: $input) {
      id
      homefeedList
    }
  }
`;
