import { graphql } from 'app/vantor/gql/graphql';

export const ROOM_SUMMARY_FIELDS = graphql(`
  fragment roomSummaryFields on Room {
    name
    id
    containsEvents
    membersIds
    showPostsInHomefeed
    homefeedRemovalLocked
    defaultHidePostsFromHomefeed
    iconUrl
    svgIcon {
      backgroundColor
      color
      name
      secondaryColor
      spin
      type
    }
  }
`);
