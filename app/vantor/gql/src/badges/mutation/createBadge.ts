import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  CreateBadgeMutation,
  CreateBadgeMutationVariables,
} from 'app/vantor/gql/generated/operations';
import { BADGE_DETAILS_FIELDS } from '../fragments/badgeDetailsFields';

/** Adds a badge. */
export const CREATE_BADGE: TypedDocumentNode<CreateBadgeMutation, CreateBadgeMutationVariables> =
  gql`
  mutation CreateBadge($input: CreateBadgeInput!) {
    createBadge(input: $input) {
      ...badgeDetailsFields
    }
  }
  ${BADGE_DETAILS_FIELDS}
`;
