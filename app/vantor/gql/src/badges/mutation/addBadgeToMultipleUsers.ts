import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  AddBadgeToMultipleUsersMutation,
  AddBadgeToMultipleUsersMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Awards a badge to several members and returns those for whom it failed. */
export const ADD_BADGE_TO_MULTIPLE_USERS: TypedDocumentNode<
  AddBadgeToMultipleUsersMutation,
  AddBadgeToMultipleUsersMutationVariables
> = gql`
  mutation AddBadgeToMultipleUsers($input: AddBadgeToMultipleInput!) {
    addBadgeToMultipleUsers(input: $input) {
      success {
        email
        userId
      }
      fail {
        email
        userId
      }
    }
  }
`;
