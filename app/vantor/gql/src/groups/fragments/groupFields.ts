import { graphql } from 'app/vantor/gql/graphql';

export const GROUP_FIELDS = graphql(`
  fragment groupFields on Group {
    id
    appId
    name
    type
    rooms
    roomCount
    memberCount
    pluginCount
    syncSetting {
      syncSettingId
      groupDN
    }
    userAttributes
    ownerRooms
  }
`);
