import { common } from './common';
import { device } from './device';
import { password } from './password';
import { session } from './session';
import { signIn } from './signIn';

/** Every phrase of the platform; the other languages follow these ids. */
export const en = { ...common, ...device, ...password, ...session, ...signIn };
