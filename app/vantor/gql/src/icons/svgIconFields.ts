import { graphql } from 'app/vantor/gql/graphql';

/** An icon that was put together in the icon designer. */
export const SVG_ICON_FIELDS = graphql(`
  fragment svgIconFields on SvgIcon {
    name
    type
    color
    secondaryColor
    backgroundColor
    spin
  }
`);
