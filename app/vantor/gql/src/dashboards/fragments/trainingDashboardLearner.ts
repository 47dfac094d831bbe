/*
 * The identity of a learner, without any progress figures.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const TRAINING_DASHBOARD_LEARNER = graphql(`
  fragment trainingDashboardLearner on User {
    id
    avatarSrc
    alias
    displayName
    username
  }
`);
