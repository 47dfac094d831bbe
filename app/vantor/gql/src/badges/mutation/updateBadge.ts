import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  UpdateBadgeMutation,
  UpdateBadgeMutationVariables,
} from 'app/vantor/gql/generated/operations';
import { BADGE_DETAILS_FIELDS } from '../fragments/badgeDetailsFields';

/** Changes a badge. */
export const UPDATE_BADGE: TypedDocumentNode<UpdateBadgeMutation, UpdateBadgeMutationVariables> =
  gql`
  mutation UpdateBadge($input: UpdateBadgeInput!) {
    updateBadge(input: $input) {
      ...badgeDetailsFields
    }
  }
  ${BADGE_DETAILS_FIELDS}
`;
