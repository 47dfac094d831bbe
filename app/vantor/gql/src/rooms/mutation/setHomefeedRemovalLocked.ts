import { graphql } from 'app/vantor/gql/graphql';

/** Keeps members from taking a room out of their home feeds. */
export const SET_HOMEFEED_REMOVAL_LOCKED = graphql(`
  mutation SetHomefeedRemovalLocked($roomId: Int!) {
    setHomefeedRemovalLocked(roomId: $roomId) {
      id
      homefeedRemovalLocked
    }
  }
`);
