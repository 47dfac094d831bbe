import { graphql } from 'app/vantor/gql/graphql';
import { SVG_ICON_FIELDS } from 'app/vantor/gql/src/icons/svgIconFields';

/** Everything that a member follows. */
export const SUBSCRIPTIONS_DETAILS_FIELDS = graphql(
  `
    fragment subscriptionsDetailsFields on Subscriptions {
      id
      hashtags
      rooms {
        name
        id
        isSubscribed
        iconUrl
        svgIcon {
          ...svgIconFields
        }
        folders {
          id
          name
          form {
            id
            type
          }
          subscribed
        }
        isPrivate
        typeSpecificProps
      }
      users {
        id
        displayName
        avatarSrc
        roomsIdsAdminOf
        adminLevel
        external
        email
        groupIds
        alias
      }
      savedSearches {
        id
        name
        params
        subscribed
        createdTimestamp
        typeSpecificProps
      }
    }
  `,
  SVG_ICON_FIELDS,
);
