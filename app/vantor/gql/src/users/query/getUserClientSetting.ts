import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetClientSettingsQuery,
  GetClientSettingsQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** A member's client settings; by default the signed-in member's. */
export const GET_USER_CLIENT_SETTING: TypedDocumentNode<
  GetClientSettingsQuery,
  GetClientSettingsQueryVariables
> = gql`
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
`;
