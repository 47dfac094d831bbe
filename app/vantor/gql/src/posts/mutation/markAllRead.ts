import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  MarkAllReadMutation,
  MarkAllReadMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Marks all of a list as read. */
export const MARK_ALL_READ: TypedDocumentNode<MarkAllReadMutation, MarkAllReadMutationVariables> =
  gql`
  mutation MarkAllRead($input: MarkAllReadInput!) {
    markAllRead(input: $input)
  }
`;
