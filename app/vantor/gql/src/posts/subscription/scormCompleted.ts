import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  ScormCompletedSubscription,
  ScormCompletedSubscriptionVariables,
} from 'app/vantor/gql/generated/operations';

/** Emits when the member completes the course in a post. */
export const SCORM_COMPLETED: TypedDocumentNode<
  ScormCompletedSubscription,
  ScormCompletedSubscriptionVariables
> = gql`
  subscription ScormCompleted($appId: Int!, $postId: Int!) {
    scormCompleted(appId: $appId, postId: $postId) {
      appId
      postId
    }
  }
`;
