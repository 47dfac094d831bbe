import { graphql } from 'app/vantor/gql/graphql';
import { SVG_ICON_FIELDS } from 'app/vantor/gql/src/icons/svgIconFields';

export const NEWSLETTER_DETAILS_FIELDS = graphql(
  `
    fragment newsletterDetailsFields on Newsletter {
      id
      settings
      htmlBodyDesignTemplate
      subjectText
      status
      roomAssociated {
        id
        name
        iconUrl
        svgIcon {
          ...svgIconFields
        }
      }
    }
  `,
  SVG_ICON_FIELDS,
);
