import { graphql } from 'app/vantor/gql/graphql';

/** Emits when the server has created all events of a series. */
export const RECURRING_EVENTS_DONE_PROCESSING = graphql(`
  subscription RecurringEventsDoneProcessing($appId: Int!, $folderId: Int) {
    recurringEventsDoneProcessing(appId: $appId, folderId: $folderId)
  }
`);
