import { graphql } from 'app/vantor/gql/graphql';
import { SVG_ICON_FIELDS } from 'app/vantor/gql/src/icons/svgIconFields';

/** Everything that a member follows, which may be all rooms: with no more than their rows show. */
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
          subscribed
        }
      }
      users {
        id
        displayName
        avatarSrc
        external
        email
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
