import { graphql } from 'app/vantor/gql/graphql';

/** Unsubscribes the member from a folder. */
export const UNSUBSCRIBE_FROM_FOLDER = graphql(`
  mutation UnsubscribeFromFolder($folderId: Int!) {
    unsubscribeFromFolder(folderId: $folderId) {
      id
      subscribed
    }
  }
`);
