import { graphql } from 'app/vantor/gql/graphql';
import { ATTACHMENT_DETAILS_FIELDS } from 'app/vantor/gql/src/attachment/fragments/attachmentDetailsFields';
import { BADGE_DETAILS_FIELDS } from 'app/vantor/gql/src/badges/fragments/badgeDetailsFields';

/** A comment without its replies. */
export const COMMENT_DETAILS_FIELDS = graphql(
  `
    fragment commentDetailsFields on PostComment {
      id
      appId
      postId
      parentId
      content {
        id
        body
        attachments {
          ...attachmentDetailsFields
        }
      }
      createdTimestamp
      editedTimestamp
      totalLikes
      likedByMe
      user {
        id
        displayName
        avatarSrc
        badges {
          id
          showInProfile
          deleted
          badge {
            ...badgeDetailsFields
          }
        }
      }
      draft
      deleted
      subCommentCount
    }
  `,
  ATTACHMENT_DETAILS_FIELDS,
  BADGE_DETAILS_FIELDS,
);
