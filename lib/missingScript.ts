import { READ_TIME_LIMIT } from './http';

/** What `loading` resolves to, or `late` if that takes too long. It isn't cancelled. */
export const inTime = <Value, Late>(loading: Promise<Value>, late: Late) =>
  Promise.race([
    loading,
    new Promise<Late>((resolve) => setTimeout(resolve, READ_TIME_LIMIT, late)),
  ]);

/** Browsers have no error type for a failed `import()`, only their own wordings. */
export const isMissingScript = (error: unknown) =>
  error instanceof Error &&
  /dynamically imported module|Importing a module script failed|Unable to preload CSS/.test(
    error.message,
  );

/**
 * Asks the server for the file behind a failed `import()`: "gone" once a deployment has removed it.
 * A file that is there ends up in the browser's cache, where the next `import()` finds it.
 */
export async function findScript(error: unknown): Promise<'there' | 'gone' | 'unreachable'> {
  // Safari doesn't name the file. The entry script goes in the same deployment.
  const entry = document.querySelector<HTMLScriptElement>('script[type=module]')?.src ?? '/';
  const url = /https?:\S+/.exec(String(error))?.[0] ?? entry;
  try {
    const signal = AbortSignal.timeout(READ_TIME_LIMIT);
    const { ok, status, headers } = await fetch(url, { cache: 'reload', signal });
    if (status === 404 || status === 410) return 'gone';
    if (!ok) return 'unreachable';
    // Many servers answer an unknown path with the page itself.
    return headers.get('content-type')?.includes('html') ? 'gone' : 'there';
  } catch {
    return 'unreachable';
  }
}
