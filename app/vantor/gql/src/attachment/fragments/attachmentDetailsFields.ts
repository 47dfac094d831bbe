import { gql, type TypedDocumentNode } from '@apollo/client';
import type { attachmentDetailsFieldsFragment } from 'app/vantor/gql/generated/operations';

/** A file of a post or comment. */
export const ATTACHMENT_DETAILS_FIELDS: TypedDocumentNode<attachmentDetailsFieldsFragment> = gql`
  fragment attachmentDetailsFields on Attachment {
    appId
    id
    name
    url
    note
    size
    extension
    thumbnailUrl
    type
    typeSpecificProps
    visible
    required
    draft
    inline
  }
`;
