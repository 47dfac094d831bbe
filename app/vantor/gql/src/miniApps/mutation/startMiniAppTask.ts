import { graphql } from 'app/vantor/gql/graphql';
import { MINI_APP_FIELDS } from '../fragments/miniAppFields';

/** Deploys a mini app's containers. */
export const START_MINI_APP_TASK = graphql(
  `
    mutation StartMiniAppTask($input: MiniAppByIdInput!) {
      startMiniAppTask(input: $input) {
        ...miniAppFields
      }
    }
  `,
  MINI_APP_FIELDS,
);
