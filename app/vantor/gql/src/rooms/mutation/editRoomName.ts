import { graphql } from 'app/vantor/gql/graphql';

/** Renames a room or chat. */
export const EDIT_ROOM_NAME = graphql(`
  mutation EditRoomName($input: EditRoomNameInput!) {
    editRoomName(input: $input) {
      name
      id
    }
  }
`);
