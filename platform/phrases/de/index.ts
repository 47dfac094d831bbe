import { common } from './common';
import { device } from './device';
import { lists } from './lists';
import { rooms } from './rooms';
import { session } from './session';
import { signIn } from './signIn';

/** German phrases; an id missing here is said in English. */
export const de = { ...common, ...device, ...lists, ...rooms, ...session, ...signIn };
