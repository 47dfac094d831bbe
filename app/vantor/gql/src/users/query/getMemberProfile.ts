import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetMemberProfileQuery,
  GetMemberProfileQueryVariables,
} from 'app/vantor/gql/generated/operations';
import { PROFILE_DETAILS_FIELDS } from '../fragments/profileDetailsFields';

/** Any member's profile. */
export const GET_MEMBER_PROFILE: TypedDocumentNode<
  GetMemberProfileQuery,
  GetMemberProfileQueryVariables
> = gql`
  query GetMemberProfile($userId: Int!) {
    getMemberProfile(userId: $userId) {
      ...profileDetailsFields
    }
  }
  ${PROFILE_DETAILS_FIELDS}
`;
