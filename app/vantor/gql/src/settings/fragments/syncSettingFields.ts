import { graphql } from 'app/vantor/gql/graphql';

/** A directory sync. */
export const SYNC_SETTING_FIELDS = graphql(`
  fragment syncSettingFields on SyncSetting {
    id
    name
    active
    lastActivityTimestamp
    typeSpecificProps
    userAttributes {
      profileFormKey
      syncKey
      required
      custom
    }
    type
    authServerId
    deleted
    userExclusionOptions {
      type
      matchType
      rule
    }
  }
`);
