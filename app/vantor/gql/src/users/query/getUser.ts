import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetMySettingsQuery,
  GetMySettingsQueryVariables,
} from 'app/vantor/gql/generated/operations';
import { BADGE_DETAILS_FIELDS } from 'app/vantor/gql/src/badges/fragments/badgeDetailsFields';

/** The signed-in member's own record. */
export const GET_USER: TypedDocumentNode<GetMySettingsQuery, GetMySettingsQueryVariables> = gql`
  query GetMySettings {
    getMySettings {
      id
      displayName
      avatarSrc
      roomsIdsAdminOf
      homefeedRoomIds
      adminLevel
      external
      email
      groupIds
      alias
      username
      disabled
      syncUser
      badges {
        id
        showInProfile
        deleted
        badge {
          ...badgeDetailsFields
        }
      }
    }
  }
  ${BADGE_DETAILS_FIELDS}
`;
