import { graphql } from 'app/vantor/gql/graphql';
import { SVG_ICON_FIELDS } from 'app/vantor/gql/src/icons/svgIconFields';

/** A room with its owners and folders. Its members are many: `GET_USER_LIST` has them by pages. */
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
