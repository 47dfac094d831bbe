import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SetUserClientTutorialSettingsMutation,
  SetUserClientTutorialSettingsMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Remembers that a member has seen a tutorial. */
export const SET_USER_CLIENT_TUTORIAL: TypedDocumentNode<
  SetUserClientTutorialSettingsMutation,
  SetUserClientTutorialSettingsMutationVariables
> = gql`
  mutation SetUserClientTutorialSettings($input: UserClientTutorialSettingsInput!) {
    setUserClientTutorialSettings(input: $input) {
      id
      redesignTutorials {
        type
        value
      }
    }
  }
`;
