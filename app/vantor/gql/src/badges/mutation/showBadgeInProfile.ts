import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  ShowBadgeInProfileMutation,
  ShowBadgeInProfileMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Shows a badge on its holder's profile. */
export const SHOW_BADGE_IN_PROFILE: TypedDocumentNode<
  ShowBadgeInProfileMutation,
  ShowBadgeInProfileMutationVariables
> = gql`
  mutation ShowBadgeInProfile($input: ShowHideBadgeInput!) {
    showBadgeInProfile(input: $input) {
      id
      showInProfile
    }
  }
`;
