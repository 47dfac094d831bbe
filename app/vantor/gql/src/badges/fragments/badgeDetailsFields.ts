import { gql } from '@apollo/client';

/** A badge as every view of it needs it. */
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
