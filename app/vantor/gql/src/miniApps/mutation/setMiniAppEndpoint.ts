import { graphql } from 'app/vantor/gql/graphql';
import { MINI_APP_FIELDS } from '../fragments/miniAppFields';

/** Sets the path under which a mini app is served. */
export const SET_MINI_APP_ENDPOINT = graphql(
  `
    mutation SetMiniAppEndpoint($input: MiniAppEndpointInput!) {
      setMiniAppEndpoint(input: $input) {
        ...miniAppFields
      }
    }
  `,
  MINI_APP_FIELDS,
);
