import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetBadgeDetailsQuery,
  GetBadgeDetailsQueryVariables,
} from 'app/vantor/gql/generated/operations';
import { BADGE_DETAILS_FIELDS } from '../fragments/badgeDetailsFields';

/** A badge with the number of its holders. */
export const GET_BADGE_DETAILS: TypedDocumentNode<
  GetBadgeDetailsQuery,
  GetBadgeDetailsQueryVariables
> = gql`
  query GetBadgeDetails($badgeId: Int!) {
    getBadgeDetails(badgeId: $badgeId) {
      ...badgeDetailsFields
      memberCount
    }
  }
  ${BADGE_DETAILS_FIELDS}
`;
