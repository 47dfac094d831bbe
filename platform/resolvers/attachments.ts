import type { Context } from '../context';
import { found } from '../guards';
import { postsWith } from '../posts/formValues';
import type { Attachment } from '../store/attachments';
import { appIdOf } from '../store/organisation';
import { live, type Resolvers } from './types';

interface ViewTime {
  atomId: number;
  secondsWatched?: number | null;
}

export const attachments: Resolvers = {
  Query: {
    getAttachment: (_: unknown, { attachmentId }: { attachmentId: number }, { store }: Context) =>
      found(store.attachments.get(attachmentId), 'Attachment'),
  },

  Mutation: {
    trackUserVideoViewTime: (_: unknown, { input }: { input: ViewTime }, context: Context) => {
      const { store, member } = context;
      // No position means the video ended, but clients also send that when playback starts.
      if (input.secondsWatched) store.videosStarted.set(input.atomId, member.id);
      else if (store.videosStarted.has(input.atomId, member.id)) {
        materialWatched(context, input.atomId);
      }
      return true;
    },
  },

  Subscription: {
    attachmentDoneProcessing: live<Attachment, { id: number }>(
      (attachment, { id }) => attachment.id === id,
    ),
  },

  Attachment: {
    appId: (_: Attachment, __: object, { store }: Context) => appIdOf(store),
  },
};

/** A fully watched video counts for every post it is attached to. */
function materialWatched({ store, member }: Context, atomId: number): void {
  for (const { id } of postsWith(store, atomId)) store.materialDone.set(id, member.id);
}
