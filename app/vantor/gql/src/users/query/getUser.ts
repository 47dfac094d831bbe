import { graphql } from 'app/vantor/gql/graphql';
import { BADGE_DETAILS_FIELDS } from 'app/vantor/gql/src/badges/fragments/badgeDetailsFields';

/** The signed-in member's own record. */
export const GET_USER = graphql(
  `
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
  `,
  BADGE_DETAILS_FIELDS,
);
