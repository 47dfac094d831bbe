import { graphql } from 'app/vantor/gql/graphql';
import { PERSONAL_HOMEFEED_APPS_FIELDS } from '../fragments/personalHomefeedDetailsFragment';

/** Saves which links the member has above the home feed, and their order. */
export const UPDATE_PERSONAL_HOMEFEED_APPS = graphql(
  `
    mutation UpdatePersonalHomefeedApps($input: UpdatePersonHomefeedAppsInput!) {
      updatePersonalHomefeedApps(input: $input) {
        ...personalHomefeedAppsFields
      }
    }
  `,
  PERSONAL_HOMEFEED_APPS_FIELDS,
);
