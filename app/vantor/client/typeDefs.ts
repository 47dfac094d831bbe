import { gql } from '@apollo/client';

/** What the client answers itself, for fields that a document marks with `@client`. */
export const typeDefs = gql`
  directive @client on FIELD

  type NetworkError {
    message: String
  }

  extend type Query {
    getErrors: [NetworkError]
  }
`;
