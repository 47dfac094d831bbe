import { graphql } from 'app/vantor/gql/graphql';
import { SVG_ICON_FIELDS } from 'app/vantor/gql/src/icons/svgIconFields';

/** The organisation's figures for a period. */
export const GET_APP_ANALYTICS = graphql(
  `
    query GetAppAnalytics($input: AnalyticsInput!) {
      getAppAnalytics(input: $input) {
        status
        activeUsersCount
        loggedInUsersCount
        contentCreatorsCount
        activePosts {
          post {
            id
            room {
              id
            }
            content {
              title
            }
          }
          views
          commentCount
        }
        activeRooms {
          room {
            id
            iconUrl
            name
            svgIcon {
              ...svgIconFields
            }
          }
          views
          uniqueViews
          postCount
        }
        activePlugins {
          plugin {
            id
            value
            iconUrl
            iconName
          }
          views
        }
        dailyActivity {
          activeUsers
          loggedInUsers
          contentCreators
        }
        uniqueDesktopCounts {
          users
          desktopOnly
        }
        uniqueMobileCounts {
          users
          mobileOnly
        }
      }
    }
  `,
  SVG_ICON_FIELDS,
);
