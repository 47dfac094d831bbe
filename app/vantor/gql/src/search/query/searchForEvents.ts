import { graphql } from 'app/vantor/gql/graphql';

/** The events of one month, in one room or in all. */
export const SEARCH_FOR_EVENTS = graphql(`
  query SearchForEvents($input: EventSearchInput) {
    searchForEvents(input: $input) {
      id
      text
      allDay
      startTimestamp
      endTimestamp
      creatorTimezone
      description
      folderId
      room {
        id
        name
      }
    }
  }
`);
