import type { Context } from '../context';
import { failure } from '../guards';
import { mailTo } from '../mail';
import { pageOf } from '../paging';
import { visiblePost } from '../posts/readPosts';
import type { Resolvers } from './types';

function requireOwnAddress({ member }: Context, email: string) {
  if (!member.emails.some(({ address }) => address === email)) {
    throw failure('This is not your address', 'FORBIDDEN');
  }
}

export const profitCenters: Resolvers = {
  Query: {
    getCorvaneProfitCenters: (_, { input }, context) => {
      requireOwnAddress(context, input.email);
      const search = input.search?.trim().toLowerCase() ?? '';
      const found = context.store.profitCenters.filter(({ id, name }) =>
        `${id}: ${name}`.toLowerCase().includes(search),
      );
      const { rows, cursor } = pageOf(found, input);
      return { profitCenters: rows, cursor };
    },
  },

  Mutation: {
    sendCorvaneAcknowledgement: (_, { input }, context) => {
      const { store, member } = context;
      requireOwnAddress(context, input.email);
      if (input.userId !== member.id) throw failure('This is not your account', 'FORBIDDEN');
      const post = visiblePost(context, input.postId);
      const center = store.profitCenters.get(input.profitCenter.id);
      if (!center) throw failure('No such profit center', 'NOT_FOUND');
      return mailTo(context, input.email, {
        subject: `You acknowledged “${post.title}”`,
        values: {
          postId: String(post.id),
          profitCenter: center.name,
          folder: input.folder,
          contentUrl: input.contentUrl,
          hashtags: input.hashtags.join(', '),
          metadataFields: input.metadataFields.join(', '),
        },
      });
    },
  },
};
