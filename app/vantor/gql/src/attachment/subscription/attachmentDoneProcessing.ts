import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  AttachmentDoneProcessingSubscription,
  AttachmentDoneProcessingSubscriptionVariables,
} from 'app/vantor/gql/generated/operations';

/** Emits when the server has finished processing an uploaded video. */
export const ATTACHMENT_DONE_PROCESSING: TypedDocumentNode<
  AttachmentDoneProcessingSubscription,
  AttachmentDoneProcessingSubscriptionVariables
> = gql`
  subscription AttachmentDoneProcessing($appId: Int!, $id: Int!) {
    attachmentDoneProcessing(appId: $appId, id: $id) {
      id
      typeSpecificProps
    }
  }
`;
