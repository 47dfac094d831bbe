import { graphql } from 'app/vantor/gql/graphql';

/** Lets members choose again whether a room is in their home feeds. */
export const SET_HOMEFEED_REMOVAL_UNLOCKED = graphql(`
  mutation SetHomefeedRemovalUnlocked($roomId: Int!) {
    setHomefeedRemovalUnlocked(roomId: $roomId) {
      id
      homefeedRemovalLocked
    }
  }
`);
