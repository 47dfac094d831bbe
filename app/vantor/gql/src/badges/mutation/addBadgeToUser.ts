import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  AddBadgeToUserMutation,
  AddBadgeToUserMutationVariables,
} from 'app/vantor/gql/generated/operations';
import { BADGE_DETAILS_FIELDS } from '../fragments/badgeDetailsFields';

/** Awards a badge to a member. */
export const ADD_BADGE_TO_USER: TypedDocumentNode<
  AddBadgeToUserMutation,
  AddBadgeToUserMutationVariables
> = gql`
  mutation AddBadgeToUser($input: AddBadgeInput!) {
    addBadgeToUser(input: $input) {
      id
      showInProfile
      deleted
      badge {
        ...badgeDetailsFields
      }
    }
  }
  ${BADGE_DETAILS_FIELDS}
`;
