/**
 * Runs `load` after each call, but never concurrently. A request sent while an identical one is in
 * flight would be deduplicated and get that one's stale response.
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
      // A failed load leaves the previous data in place, so the error is ignored.
      await load().catch(() => {});
    }
    isLoading = false;
  };
}
