import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  DeleteBadgeMutation,
  DeleteBadgeMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Removes a badge. */
export const DELETE_BADGE: TypedDocumentNode<DeleteBadgeMutation, DeleteBadgeMutationVariables> =
  gql`
  mutation DeleteBadge($badgeId: Int!) {
    deleteBadge(badgeId: $badgeId) {
      id
      deleted
    }
  }
`;
