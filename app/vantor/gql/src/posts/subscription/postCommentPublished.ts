import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  PostCommentPublishedSubscription,
  PostCommentPublishedSubscriptionVariables,
} from 'app/vantor/gql/generated/operations';
import { COMMENT_DETAILS_FIELDS } from '../fragments/commentDetailsFields';

/** Each comment on a post as it is published, changed or deleted. */
export const POST_COMMENT_PUBLISHED: TypedDocumentNode<
  PostCommentPublishedSubscription,
  PostCommentPublishedSubscriptionVariables
> = gql`
  subscription PostCommentPublished($appId: Int!, $postId: Int!) {
    postCommentPublished(appId: $appId, postId: $postId) {
      ...commentDetailsFields
    }
  }
  ${COMMENT_DETAILS_FIELDS}
`;
