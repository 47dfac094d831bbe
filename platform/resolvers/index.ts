import { badges } from './badges';
import { presence } from './presence';
import { users } from './users';

/** Every domain's resolvers; a new domain adds its line here. */
export const resolvers = [badges, presence, users];
