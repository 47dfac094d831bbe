import { gql } from '@apollo/client';

/** Local schema for fields marked `@client`. */
export const typeDefs = gql`
  directive @client on FIELD

  type NetworkError {
    message: String
  }

  extend type Query {
    undeliveredChatMessages(roomId: Int!): [ChatMessage!]!
    getErrors: [NetworkError]
  }
`;
