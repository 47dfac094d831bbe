import { graphql } from 'app/vantor/gql/graphql';

/** Moves the organisation back to its own server. */
export const TURN_OFF_APP_SYNC = graphql(`
  mutation TurnOffAppSync {
    turnOffAppSync
  }
`);
