import { attachments } from './attachments';
import { badges } from './badges';
import { comments } from './comments';
import { forms } from './forms';
import { postRecord } from './postRecord';
import { postSignals } from './postSignals';
import { posts } from './posts';
import { presence } from './presence';
import { rooms } from './rooms';
import { search } from './search';
import { users } from './users';

/** Every domain's resolvers; a new domain adds its line here. */
export const resolvers = [
  attachments,
  badges,
  comments,
  forms,
  postRecord,
  posts,
  postSignals,
  presence,
  rooms,
  search,
  users,
];
