import { graphql } from 'app/vantor/gql/graphql';

export const TRAINING_DASHBOARD_COURSE = graphql(`
  fragment trainingDashboardCourse on Room {
    id
    name
    bannerIconUrl
    iconUrl
    svgIcon {
      name
      backgroundColor
      color
      secondaryColor
      spin
      type
    }
  }
`);
