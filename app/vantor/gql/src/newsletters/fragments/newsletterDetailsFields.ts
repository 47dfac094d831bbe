import { graphql } from 'app/vantor/gql/graphql';

export const NEWSLETTER_DETAILS_FIELDS = graphql(`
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
        backgroundColor
        color
        name
        secondaryColor
        spin
        type
      }
    }
  }
`);
