import { graphql } from 'app/vantor/gql/graphql';

/** Hides a badge from its holder's profile. */
export const HIDE_BADGE_FROM_PROFILE = graphql(`
  mutation HideBadgeFromProfile($input: ShowHideBadgeInput!) {
    hideBadgeFromProfile(input: $input) {
      id
      showInProfile
    }
  }
`);
