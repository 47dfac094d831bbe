import { badges } from './badges';
import { presence } from './presence';
import { search } from './search';
import { users } from './users';

/** Every domain's resolvers; a new domain adds its line here. */
export const resolvers = [badges, presence, search, users];
