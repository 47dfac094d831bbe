import { graphql } from 'app/vantor/gql/graphql';
import { SVG_ICON_FIELDS } from 'app/vantor/gql/src/icons/svgIconFields';

/** Unlike the details fragment it selects an item's `itemId`, as the input for saving names it. */
export const GET_COLLECTIONS = graphql(
  `
    query GetCollections {
      getCollections {
        id
        value
        iconUrl
        svgIcon {
          ...svgIconFields
        }
        href
        config {
          showToAll
          usersBlacklist {
            id
            type
            alias
            displayName
            avatarSrc
          }
          usersAllowed {
            id
            type
            alias
            displayName
            avatarSrc
          }
          groupsAllowed {
            id
            type
            name
          }
          groupsBlacklist {
            id
            type
            name
          }
          globalHideFolders
          items {
            itemId
            type
            hideFolders
          }
        }
      }
    }
  `,
  SVG_ICON_FIELDS,
);
