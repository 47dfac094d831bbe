import { graphql } from 'app/vantor/gql/graphql';

/** The member's own choice of links above the home feed. */
export const PERSONAL_HOMEFEED_APPS_FIELDS = graphql(`
  fragment personalHomefeedAppsFields on PersonalHomefeedApps {
    id
    type
    label
    typeSpecificProps
  }
`);
