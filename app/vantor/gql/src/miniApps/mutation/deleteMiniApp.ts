import { graphql } from 'app/vantor/gql/graphql';

/** Deletes a mini app. */
export const DELETE_MINI_APP = graphql(`
  mutation DeleteMiniApp($input: MiniAppByIdInput!) {
    deleteMiniApp(input: $input)
  }
`);
