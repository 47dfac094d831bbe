/*
 * Looks up attachments and turns reports about video playback into visits and seen files.
 * store.videosStarted links the reports: one with a position marks the video as started by the
 * member, and a later one without a position then marks the file as seen.
 */
import { recordVisit } from '../analytics/recordVisit';
import { found, notFound } from '../guards';
import { maySeeAttachment } from '../posts/attachmentAccess';
import { fileSeen } from '../posts/material';
import { appIdOf } from '../store/organisation';
import { withSignedStream } from '../videos/streams';
import { live, type Resolvers } from './types';

export const attachments: Resolvers = {
  Query: {
    getAttachment: (_, { attachmentId }, { store }) =>
      withSignedStream(store, found(store.attachments.get(attachmentId), 'Attachment')),
  },

  Mutation: {
    trackUserVideoViewTime: (_, { input }, context) => {
      const { store, member } = context;
      // Hidden attachments are reported as missing, so the answer doesn't reveal that they exist.
      if (!maySeeAttachment(store, input.atomId, member)) throw notFound('Attachment');
      recordVisit(context, 'file', input.atomId);
      // No position means the video ended, but clients also send that when playback starts.
      if (input.secondsWatched) store.videosStarted.set(input.atomId, member.id);
      else if (store.videosStarted.has(input.atomId, member.id)) {
        // A position of 0 counts as none, so it also leads here once the video has been started.
        fileSeen(context, input.atomId);
      }
      return true;
    },
  },

  Subscription: {
    attachmentDoneProcessing: live((attachment, { id }) => attachment.id === id),
  },

  Attachment: {
    appId: (_, __, { store }) => appIdOf(store),
  },
};
