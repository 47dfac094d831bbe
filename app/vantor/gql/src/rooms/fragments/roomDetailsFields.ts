import { graphql } from 'app/vantor/gql/graphql';
import { SVG_ICON_FIELDS } from 'app/vantor/gql/src/icons/svgIconFields';

/** A room with its members and folders. */
export const ROOM_DETAILS_FIELDS = graphql(
  `
    fragment roomDetailsFields on Room {
      name
      id
      isSubscribed
      admins {
        id
        displayName
        avatarSrc
        alias
      }
      members {
        id
        displayName
        alias
        avatarSrc
        isRoomAdmin
      }
      totalMembers
      folders {
        id
        name
        subscribed
        form {
          id
          type
        }
        typeSpecificProps
      }
      showPostsInHomefeed
      isPrivate
      iconUrl
      typeSpecificProps
      type
      isMember
      bannerIconUrl
      svgIcon {
        ...svgIconFields
      }
    }
  `,
  SVG_ICON_FIELDS,
);
