/*
 * A collection with its display fields and its visibility settings, shared by the two queries that
 * load a single collection.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { SVG_ICON_FIELDS } from 'app/vantor/gql/src/icons/svgIconFields';

/**
 * Users and groups each have an allowed list and a blacklist. Folder hiding is selected both for
 * the whole collection and per item.
 */
export const COLLECTION_DETAILS_FIELDS = graphql(
  `
    fragment collectionDetailsFields on Collection {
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
          id
          type
          hideFolders
        }
      }
    }
  `,
  SVG_ICON_FIELDS,
);
