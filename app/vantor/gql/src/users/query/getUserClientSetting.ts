import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetClientSettingsQuery,
  GetClientSettingsQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** What the app keeps for a member; for the signed-in one unless told. */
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
