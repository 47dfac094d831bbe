import { graphql } from 'app/vantor/gql/graphql';
import { GROUP_FIELDS } from '../fragments/groupFields';

export const GROUP_UPDATED = graphql(
  `
    subscription GroupUpdated($appId: Int!) {
      groupUpdated(appId: $appId) {
        ...groupFields
      }
    }
  `,
  GROUP_FIELDS,
);
