import { recordVisit } from '../analytics/recordVisit';
import type { Context } from '../context';
import { found, notFound } from '../guards';
import { maySeeAttachment } from '../posts/attachmentAccess';
import { postsWith } from '../posts/formValues';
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
      if (!maySeeAttachment(store, input.atomId, member)) throw notFound('Attachment');
      recordVisit(context, 'file', input.atomId);
      // No position means the video ended, but clients also send that when playback starts.
      if (input.secondsWatched) store.videosStarted.set(input.atomId, member.id);
      else if (store.videosStarted.has(input.atomId, member.id)) {
        materialWatched(context, input.atomId);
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

/** A fully watched video counts for every post it is attached to. */
function materialWatched({ store, member }: Context, atomId: number): void {
  for (const { id } of postsWith(store, atomId)) store.materialDone.set(id, member.id);
}
