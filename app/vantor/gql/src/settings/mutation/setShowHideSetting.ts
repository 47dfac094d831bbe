import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SetShowHideSettingMutation,
  SetShowHideSettingMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Sets from whom one element is hidden. */
export const SET_SHOW_HIDE_SETTING: TypedDocumentNode<
  SetShowHideSettingMutation,
  SetShowHideSettingMutationVariables
> = gql`
  mutation SetShowHideSetting($input: SetShowHideSettingInput!) {
    setShowHideSetting(input: $input) {
      id
      settings
    }
  }
`;
