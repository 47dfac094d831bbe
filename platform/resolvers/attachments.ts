import type { Context } from '../context';
import { found } from '../guards';
import type { Attachment } from '../store/attachments';
import { appIdOf } from '../store/organisation';
import { live, type Resolvers } from './types';

export const attachments: Resolvers = {
  Query: {
    getAttachment: (_: unknown, { attachmentId }: { attachmentId: number }, { store }: Context) =>
      found(store.attachments.get(attachmentId), 'Attachment'),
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
