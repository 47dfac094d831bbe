import { graphql } from 'app/vantor/gql/graphql';
import { PROFILE_DETAILS_FIELDS } from '../fragments/profileDetailsFields';

/** Any member's profile. */
export const GET_MEMBER_PROFILE = graphql(
  `
    query GetMemberProfile($userId: Int!) {
      getMemberProfile(userId: $userId) {
        ...profileDetailsFields
      }
    }
  `,
  PROFILE_DETAILS_FIELDS,
);
