import { gql } from '@apollo/client';

/** The member's own choice of links above the home feed. */
export const PERSONAL_HOMEFEED_APPS_FIELDS = gql`
  fragment personalHomefeedAppsFields on PersonalHomefeedApps {
    id
    type
    label
    typeSpecificProps
  }
`;
