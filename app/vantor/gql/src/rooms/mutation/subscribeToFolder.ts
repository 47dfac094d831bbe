import { graphql } from 'app/vantor/gql/graphql';

/** Subscribes the member to new posts in a folder. */
export const SUBSCRIBE_TO_FOLDER = graphql(`
  mutation SubscribeToFolder($folderId: Int!) {
    subscribeToFolder(folderId: $folderId) {
      id
      subscribed
    }
  }
`);
