/*
 * The name and icons of a room shown as a course; each query adds its own progress counts.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { SVG_ICON_FIELDS } from 'app/vantor/gql/src/icons/svgIconFields';

export const TRAINING_DASHBOARD_COURSE = graphql(
  `
    fragment trainingDashboardCourse on Room {
      id
      name
      bannerIconUrl
      iconUrl
      svgIcon {
        ...svgIconFields
      }
    }
  `,
  SVG_ICON_FIELDS,
);
