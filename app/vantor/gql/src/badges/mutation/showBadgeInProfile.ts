import { graphql } from 'app/vantor/gql/graphql';

/** Shows a badge on its holder's profile. */
export const SHOW_BADGE_IN_PROFILE = graphql(`
  mutation ShowBadgeInProfile($input: ShowHideBadgeInput!) {
    showBadgeInProfile(input: $input) {
      id
      showInProfile
    }
  }
`);
