import { graphql } from 'app/vantor/gql/graphql';
import { SVG_ICON_FIELDS } from 'app/vantor/gql/src/icons/svgIconFields';

/** A page of the members, rooms and posts that contain a keyword. */
export const GET_KEYWORD_SEARCH_RESULTS = graphql(
  `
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
              ...svgIconFields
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
                ...svgIconFields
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
  `,
  SVG_ICON_FIELDS,
);
