import { graphql } from 'app/vantor/gql/graphql';

/** Sets a help desk folder's public address. */
export const SET_INBOUND_EMAIL = graphql(`
  mutation SetInboundHelpDeskEmailAddress($input: InboundEmailInput!) {
    setInboundHelpDeskEmailAddress(input: $input) {
      id
      folders {
        id
        typeSpecificProps
      }
    }
  }
`);
