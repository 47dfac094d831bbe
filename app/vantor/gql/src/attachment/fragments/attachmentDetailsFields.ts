import { graphql } from 'app/vantor/gql/graphql';

/** A file of a post or comment. */
export const ATTACHMENT_DETAILS_FIELDS = graphql(`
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
`);
