import { gql } from '@apollo/client';

/** Local schema for fields marked `@client`. */
export const typeDefs = gql`
  directive @client on FIELD

  type NetworkError {
    message: String
  }

  "A chat's undelivered messages. Its id is the room's."
  type ChatOutbox {
    id: Int!
    messages: [ChatMessage!]!
  }

  extend type Query {
    getErrors: [NetworkError]
  }
`;
