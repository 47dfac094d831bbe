import { graphql } from 'app/vantor/gql/graphql';

/** Moves the organisation to the managed back end. */
export const TURN_ON_APP_SYNC = graphql(`
  mutation TurnOnAppSync {
    turnOnAppSync
  }
`);
