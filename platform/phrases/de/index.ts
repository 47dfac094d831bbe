import { common } from './common';
import { device } from './device';
import { fields } from './fields';
import { frame } from './frame';
import { header } from './header';
import { homeFeed } from './homeFeed';
import { lists } from './lists';
import { menu } from './menu';
import { notifications } from './notifications';
import { panes } from './panes';
import { post } from './post';
import { rooms } from './rooms';
import { session } from './session';
import { signIn } from './signIn';

/** German phrases; missing ids fall back to English. */
export const de = {
  ...common,
  ...device,
  ...fields,
  ...frame,
  ...header,
  ...homeFeed,
  ...lists,
  ...menu,
  ...notifications,
  ...panes,
  ...post,
  ...rooms,
  ...session,
  ...signIn,
};
