import { graphql } from 'app/vantor/gql/graphql';
import { MINI_APP_FIELDS } from '../fragments/miniAppFields';

/** Stops all of a mini app's containers. */
export const STOP_MINI_APP_TASK = graphql(
  `
    mutation StopMiniAppTask($input: MiniAppByIdInput!) {
      stopMiniAppTask(input: $input) {
        ...miniAppFields
      }
    }
  `,
  MINI_APP_FIELDS,
);
