import { graphql } from 'app/vantor/gql/graphql';

/** Emits when the server has finished processing an uploaded video. */
export const ATTACHMENT_DONE_PROCESSING = graphql(`
  subscription AttachmentDoneProcessing($appId: Int!, $id: Int!) {
    attachmentDoneProcessing(appId: $appId, id: $id) {
      id
      typeSpecificProps
    }
  }
`);
