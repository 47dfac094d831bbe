import { graphql } from 'app/vantor/gql/graphql';

export const MINI_APP_FIELDS = graphql(`
  fragment miniAppFields on MiniApp {
    id
    name
    status
    progress {
      completed
      total
    }
    type
    createdTimestamp
    updatedTimestamp
    metadata
    tasks {
      desiredCount
      lastEvent
      pendingCount
      runningCount
    }
    pluginDetails
  }
`);
