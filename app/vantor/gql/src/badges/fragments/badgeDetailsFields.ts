import { gql } from '@apollo/client';

/** The fields shared by all badge views. */
export const BADGE_DETAILS_FIELDS = gql`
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
`;
