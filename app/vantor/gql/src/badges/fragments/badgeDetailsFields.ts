import { graphql } from 'app/vantor/gql/graphql';
import { SVG_ICON_FIELDS } from 'app/vantor/gql/src/icons/svgIconFields';

/** The fields shared by all badge views. */
export const BADGE_DETAILS_FIELDS = graphql(
  `
    fragment badgeDetailsFields on Badge {
      id
      name
      svgIcon {
        ...svgIconFields
      }
      iconUrl
      description
      associationType
      meta
    }
  `,
  SVG_ICON_FIELDS,
);
