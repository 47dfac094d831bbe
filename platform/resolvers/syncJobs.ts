import { testConnection } from '../directory/connect';
import { startJob } from '../directory/jobs';
import { settingsIn, syncOf } from './directorySync';
import type { Resolvers } from './types';

export const syncJobs: Resolvers = {
  Query: {
    getSyncJobStatus: (_, { syncSettingId }, context) => {
      const { jobStatus, lastActivity } = syncOf(context, syncSettingId);
      return { status: jobStatus, stoppedAt: lastActivity };
    },
  },

  Mutation: {
    testSyncConnection: (_, { input }, { store }) => {
      const { settings, userToTest, type } = input;
      const source = { type: type ?? '', settings: settingsIn(settings) };
      return testConnection(store, source, userToTest ?? '');
    },

    startSync: (_, { syncSettingId }, context) => {
      startJob(context, syncOf(context, syncSettingId));
      return true;
    },
  },
};
