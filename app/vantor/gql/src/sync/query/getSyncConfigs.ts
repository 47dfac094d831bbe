/*
 * A short list of sync configurations, without their type-specific settings.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const GET_SYNC_CONFIGS = graphql(`
  query GetSyncConfigs {
    getSyncConfigs {
      id
      name
      type
      isActive
    }
  }
`);
