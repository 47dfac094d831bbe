import { graphql } from 'app/vantor/gql/graphql';
import { PERSONAL_HOMEFEED_APPS_FIELDS } from '../fragments/personalHomefeedDetailsFragment';

/** The links above the home feed, as the member has arranged them. */
export const GET_PERSONAL_HOMEFEED_APPS = graphql(
  `
    query GetPersonalHomefeedApps {
      getPersonalHomefeedApps {
        ...personalHomefeedAppsFields
      }
    }
  `,
  PERSONAL_HOMEFEED_APPS_FIELDS,
);
