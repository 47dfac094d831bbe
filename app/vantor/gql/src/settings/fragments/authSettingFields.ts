import { graphql } from 'app/vantor/gql/graphql';

/** An authentication server. */
export const AUTH_SETTING_FIELDS = graphql(`
  fragment authSettingFields on AuthSetting {
    id
    name
    type
    userCount
    typeSpecificProps
    deleted
    locked
  }
`);
