/**
 * Loads after each call, but never twice at once. A request made while its twin is under way would only
 * share that one's answer, which is older than the news.
 */
export function oneAtATime(load: () => Promise<unknown>) {
  let isLoading = false;
  let isOutdated = false;
  return async () => {
    isOutdated = true;
    if (isLoading) return;
    isLoading = true;
    while (isOutdated) {
      isOutdated = false;
      // What can't be loaded leaves the last answer standing, so there is nobody to tell.
      await load().catch(() => {});
    }
    isLoading = false;
  };
}
