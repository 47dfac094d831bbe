import { graphql } from 'app/vantor/gql/graphql';

/** A page of the members, rooms and posts that contain a keyword. */
export const GET_KEYWORD_SEARCH_RESULTS = graphql(`
  query GetKeywordSearchResults($input: KeywordSearchInput!) {
    getKeywordSearchResults(input: $input) {
      results {
        __typename
        ... on User {
          id
          avatarSrc
          displayName
        }
        ... on Room {
          id
          name
          iconUrl
          svgIcon {
            backgroundColor
            color
            name
            secondaryColor
            spin
            type
          }
        }
        ... on Post {
          id
          content {
            id
            coverUrl
            title
          }
          room {
            id
            iconUrl
            name
            svgIcon {
              backgroundColor
              color
              name
              secondaryColor
              spin
              type
            }
          }
        }
      }
      cursor {
        page
        hasMore
      }
    }
  }
`);
