/*
 * A room's name, icon and home feed settings, without the owners and folders that
 * `ROOM_DETAILS_FIELDS` loads.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { SVG_ICON_FIELDS } from 'app/vantor/gql/src/icons/svgIconFields';

/**
 * `showPostsInHomefeed` is the member's own setting; `defaultHidePostsFromHomefeed` is the room's
 * default.
 */
export const ROOM_SUMMARY_FIELDS = graphql(
  `
    fragment roomSummaryFields on Room {
      name
      id
      containsEvents
      showPostsInHomefeed
      homefeedRemovalLocked
      defaultHidePostsFromHomefeed
      iconUrl
      svgIcon {
        ...svgIconFields
      }
    }
  `,
  SVG_ICON_FIELDS,
);
