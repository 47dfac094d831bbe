import { graphql } from 'app/vantor/gql/graphql';
import { ROOM_DETAILS_FIELDS } from '../fragments/roomDetailsFields';

/** Deletes a folder with its posts. */
export const DELETE_FOLDER = graphql(
  `
    mutation DeleteFolder($input: DeleteFolderInput!) {
      deleteFolder(input: $input) {
        ...roomDetailsFields
      }
    }
  `,
  ROOM_DETAILS_FIELDS,
);
