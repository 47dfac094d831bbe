import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  HideBadgeFromProfileMutation,
  HideBadgeFromProfileMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Hides a badge from its holder's profile. */
export const HIDE_BADGE_FROM_PROFILE: TypedDocumentNode<
  HideBadgeFromProfileMutation,
  HideBadgeFromProfileMutationVariables
> = gql`
  mutation HideBadgeFromProfile($input: ShowHideBadgeInput!) {
    hideBadgeFromProfile(input: $input) {
      id
      showInProfile
    }
  }
`;
