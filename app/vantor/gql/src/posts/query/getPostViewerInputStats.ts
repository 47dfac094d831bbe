/*
 * Who responded to a post and who is checked in, user by user, with totals beside the list.
 */
import { graphql } from 'app/vantor/gql/graphql';

/**
 * The counts come from the server, so they need not be worked out from `users`.
 */
export const GET_POST_VIEWER_INPUT_STATS = graphql(`
  query getPostViewerInputStats($input: ViewerInputStateInput!) {
    getPostViewerInputStats(input: $input) {
      id
      users {
        response
        checkedIn
        user {
          id
          status
          displayName
          avatarSrc
          email
          alias
        }
      }
      counts {
        all
        noResponse
        requestedStatus
      }
    }
  }
`);
