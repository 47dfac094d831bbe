/*
 * Checks by types alone which right drawer requests compile; the function has no body.
 */
import type { RightDrawerRequest } from './useRightDrawer';

declare const request: (request: RightDrawerRequest) => void;

request({ open: false });
request({ type: 'draftPost', drawerProps: { postId: 1 } });
// @ts-expect-error: props without a type
request({ drawerProps: { postId: 1 } });
