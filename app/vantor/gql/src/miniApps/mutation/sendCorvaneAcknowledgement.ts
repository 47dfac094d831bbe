import { graphql } from 'app/vantor/gql/graphql';

export const SEND_CORVANE_ACKNOWLEDGEMENT = graphql(`
  mutation SendCorvaneAcknowledgement($input: SendCorvaneAcknowledgementInput!) {
    sendCorvaneAcknowledgement(input: $input)
  }
`);
