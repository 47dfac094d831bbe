import { graphql } from 'app/vantor/gql/graphql';

/** The fields shared by all badge views. */
export const BADGE_DETAILS_FIELDS = graphql(`
  fragment badgeDetailsFields on Badge {
    id
    name
    svgIcon {
      name
      color
      secondaryColor
      backgroundColor
      spin
      type
    }
    iconUrl
    description
    associationType
    meta
  }
`);
