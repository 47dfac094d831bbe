import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetShowHideSettingsQuery,
  GetShowHideSettingsQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** Which elements of the screens are hidden from whom. */
export const GET_SHOW_HIDE_SETTINGS: TypedDocumentNode<
  GetShowHideSettingsQuery,
  GetShowHideSettingsQueryVariables
> = gql`
  query GetShowHideSettings {
    getShowHideSettings {
      id
      settings
    }
  }
`;
