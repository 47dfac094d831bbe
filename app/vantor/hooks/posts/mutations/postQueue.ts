import { setting } from 'app/vantor/client/queueLink';
/**
 * The context of mutations that respond with the whole post. They are sent one after the other, or
 * an older response could arrive last and undo a newer change in the cache.
 */
export const postQueue = (postId: number) => setting(`post:${postId}`);
