import { common } from './common';
import { device } from './device';
import { session } from './session';
import { signIn } from './signIn';

export const en = { ...common, ...device, ...session, ...signIn };
