import { graphql } from 'app/vantor/gql/graphql';
import { SVG_ICON_FIELDS } from 'app/vantor/gql/src/icons/svgIconFields';

/** The post fields shown in a list row. */
export const POST_LIST_FIELDS = graphql(
  `
    fragment postListFields on Post {
      id
      content {
        id
        title
        coverUrl
      }
      room {
        id
        name
        iconUrl
        svgIcon {
          ...svgIconFields
        }
      }
      folder {
        id
        name
      }
      user {
        id
        avatarSrc
        displayName
      }
      deleted
      read
      bookmarked
      featured
      archived
      totalComments
      lastCommentTimestamp
      type
      typeSpecificProps
      isPrivate
      draft
      scheduledDraft
      scheduledTime
      createdTimestamp
      editedTimestamp
    }
  `,
  SVG_ICON_FIELDS,
);
