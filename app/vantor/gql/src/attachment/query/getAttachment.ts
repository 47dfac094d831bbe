import { graphql } from 'app/vantor/gql/graphql';
import { ATTACHMENT_DETAILS_FIELDS } from '../fragments/attachmentDetailsFields';

/** An attachment with fresh URLs; they expire. */
export const GET_ATTACHMENT = graphql(
  `
    query GetAttachment($attachmentId: Int!) {
      getAttachment(attachmentId: $attachmentId) {
        ...attachmentDetailsFields
      }
    }
  `,
  ATTACHMENT_DETAILS_FIELDS,
);
