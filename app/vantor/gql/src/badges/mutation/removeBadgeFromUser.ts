import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  RemoveBadgeFromUserMutation,
  RemoveBadgeFromUserMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Takes a badge back from a member. */
export const REMOVE_BADGE_FROM_USER: TypedDocumentNode<
  RemoveBadgeFromUserMutation,
  RemoveBadgeFromUserMutationVariables
> = gql`
  mutation RemoveBadgeFromUser($input: RemoveBadgeInput!) {
    removeBadgeFromUser(input: $input) {
      id
      deleted
    }
  }
`;
