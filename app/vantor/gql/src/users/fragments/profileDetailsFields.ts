import { graphql } from 'app/vantor/gql/graphql';
import { BADGE_DETAILS_FIELDS } from 'app/vantor/gql/src/badges/fragments/badgeDetailsFields';

/** A member's full profile. */
export const PROFILE_DETAILS_FIELDS = graphql(
  `
    fragment profileDetailsFields on User {
      id
      avatarSrc
      displayName
      form {
        id
      }
      adminLevel
      backgroundUrl
      customFormFields
      alias
      email
      external
      firstName
      lastName
      localAuth
      emails {
        id
        address
        valid
        primary
        showInProfile
      }
      groups {
        id
        name
        description
        backgroundColor
        status
        isSystemGroup
      }
      disabled
      subscribed
      badges {
        id
        showInProfile
        deleted
        badge {
          ...badgeDetailsFields
        }
      }
    }
  `,
  BADGE_DETAILS_FIELDS,
);
