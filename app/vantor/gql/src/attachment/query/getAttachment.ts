import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetAttachmentQuery,
  GetAttachmentQueryVariables,
} from 'app/vantor/gql/generated/operations';
import { ATTACHMENT_DETAILS_FIELDS } from '../fragments/attachmentDetailsFields';

/** An attachment with fresh URLs; they expire. */
export const GET_ATTACHMENT: TypedDocumentNode<GetAttachmentQuery, GetAttachmentQueryVariables> =
  gql`
  query GetAttachment($attachmentId: Int!) {
    getAttachment(attachmentId: $attachmentId) {
      ...attachmentDetailsFields
    }
  }
  ${ATTACHMENT_DETAILS_FIELDS}
`;
