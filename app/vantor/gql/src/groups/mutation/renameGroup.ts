import { graphql } from 'app/vantor/gql/graphql';
import { GROUP_FIELDS } from '../fragments/groupFields';

export const RENAME_GROUP = graphql(
  `
    mutation RenameGroup($input: RenameGroupInput!) {
      renameGroup(input: $input) {
        ...groupFields
      }
    }
  `,
  GROUP_FIELDS,
);
