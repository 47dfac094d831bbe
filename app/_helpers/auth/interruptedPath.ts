import { sessionStore, store } from 'lib/session/storage';
import { createPath } from 'react-router-dom';
import { history } from '../history';

const KEY = 'interrupted-path';

/** Call it when a session ends without the member's doing: the next sign-in leads back here. */
export const noteInterruptedPath = () => store(sessionStore(), KEY, createPath(history.location));

export const interruptedPath = () => sessionStore()?.getItem(KEY) ?? undefined;

export const forgetInterruptedPath = () => sessionStore()?.removeItem(KEY);
