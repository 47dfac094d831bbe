import { reload } from './reload';

/** Resolves to whether the page may go. */
let settleWork = async () => true;

/** `settle` keeps what is unsaved, or asks the member about it. */
export function settleBeforeReload(settle: typeof settleWork) {
  settleWork = settle;
}

/** For a reload that the member has chosen in the app. Not every shell asks before it. */
export async function reloadSafely() {
  if (await settleWork()) reload();
}
