import { inResponseStore } from './responseStore';

const DEFAULT_MAX_AGE = 3600;
const SESSION_HEADERS = ['x-ostel-session-key', 'x-ostel-shared-key'];
const NOT_A_QUERY = /(^|\})\s*(mutation|subscription)\b/;

export interface FetchEvent {
  request: Request;
  waitUntil(work: Promise<unknown>): void;
}

interface Entry {
  query: string;
  response: Awaited<ReturnType<typeof serializeResponse>>;
  /** In milliseconds. */
  timestamp: number;
}

/** Counts session changes, so that a late response isn't stored after its member has signed out. */
let sessionCount = 0;

export function forgetPendingResponses() {
  sessionCount += 1;
}

async function digestOf(text: string) {
  const bytes = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text));
  return btoa(String.fromCharCode(...new Uint8Array(bytes)));
}

/** A query's text and cache key. Rejects for any other request. */
async function identify(request: Request) {
  const { query, variables } = await request.clone().json();
  if (typeof query !== 'string' || NOT_A_QUERY.test(query)) throw new Error('Not a query');
  const session = SESSION_HEADERS.map((name) => request.headers.get(name));
  return { query, key: await digestOf(JSON.stringify([query, variables, session])) };
}

/** In seconds. */
function maxAgeOf({ headers }: Request) {
  const seconds = Number.parseInt(headers.get('Cache-Control')?.split('=')[1] ?? '', 10);
  return Number.isNaN(seconds) ? DEFAULT_MAX_AGE : seconds;
}

async function serializeResponse(response: Response) {
  const { headers, status, statusText } = response;
  const body: { data?: unknown; errors?: unknown[] } = await response.clone().json();
  return { headers: Object.fromEntries(headers), status, statusText, body };
}

/** The cached response, if it is fresh. Any failure counts as a miss. */
async function getCache(request: Request): Promise<Response | undefined> {
  try {
    const { key } = await identify(request);
    const entry: Entry | undefined = await inResponseStore('readonly', (store) => store.get(key));
    if (!entry) return undefined;
    if (Date.now() - entry.timestamp > maxAgeOf(request) * 1000) {
      console.log('Cache expired. Load from API endpoint.');
      return undefined;
    }
    console.log('Load response from cache.');
    const { body, ...init } = entry.response;
    return new Response(JSON.stringify(body), init);
  } catch {
    return undefined;
  }
}

/** Stores an error-free response to a query. `sentIn` is the session count at the request. */
async function setCache(request: Request, response: Response, sentIn = sessionCount) {
  try {
    const [{ key, query }, stored] = await Promise.all([
      identify(request),
      serializeResponse(response),
    ]);
    if (!response.ok || !stored.body.data || stored.body.errors?.length) return;
    const entry: Entry = { query, response: stored, timestamp: Date.now() };
    if (sentIn === sessionCount)
      await inResponseStore('readwrite', (store) => store.put(entry, key));
  } catch {
    // Not JSON, or no storage: the page has its response all the same.
  }
}

/** Responds from the cache if possible, and refreshes it either way. Undefined if both fail. */
export async function staleWhileRevalidate(event: FetchEvent): Promise<Response | undefined> {
  const { request } = event;
  const sentIn = sessionCount;
  const cached = await getCache(request);
  const fresh = fetch(request.clone()).catch((error) => void console.log(error));
  // Registered first, so that it copies the response before the page reads it.
  event.waitUntil(fresh.then((response) => response && setCache(request, response, sentIn)));
  return cached ?? fresh;
}
