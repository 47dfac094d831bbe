import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetAllBadgesQuery,
  GetAllBadgesQueryVariables,
} from 'app/vantor/gql/generated/operations';
import { BADGE_DETAILS_FIELDS } from '../fragments/badgeDetailsFields';

/** All badges that the organisation gives. */
export const GET_ALL_BADGES: TypedDocumentNode<GetAllBadgesQuery, GetAllBadgesQueryVariables> = gql`
  query GetAllBadges {
    getAllBadges {
      ...badgeDetailsFields
    }
  }
  ${BADGE_DETAILS_FIELDS}
`;
