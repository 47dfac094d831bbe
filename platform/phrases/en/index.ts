import { common } from './common';
import { device } from './device';
import { lists } from './lists';
import { password } from './password';
import { rooms } from './rooms';
import { session } from './session';
import { signIn } from './signIn';

/** Every phrase of the platform; the other languages follow these ids. */
export const en = { ...common, ...device, ...lists, ...password, ...rooms, ...session, ...signIn };
