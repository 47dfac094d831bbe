import { graphql } from 'app/vantor/gql/graphql';

export const MINI_APP_ACCOUNT_FIELDS = graphql(`
  fragment miniAppAccountFields on MiniAppAccount {
    id
    name
    type
    status
    createdTimestamp
    updatedTimestamp
    metadata
  }
`);
