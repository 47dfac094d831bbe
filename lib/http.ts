import { getMainDomain } from 'lib/session/mainDomain';
import { appendParamToUrl } from 'lib/url';

/** How long a request may wait for its response. A write gets longer: it may not be repeatable. */
export const READ_TIME_LIMIT = 20_000;
export const WRITE_TIME_LIMIT = 60_000;
/** How many bytes of an upload a slow server checks and stores in a millisecond. */
const STORED_PER_MS = 10_000;
export const TIMED_OUT = 'The server did not respond in time';

/** A non-2xx response, or a network failure (`status` 0). */
export class HttpError extends Error {
  override name = 'HttpError';
  constructor(
    message: string,
    readonly status: number,
    readonly data?: unknown,
  ) {
    super(message);
  }
}

/** Whether a request may have been carried out although it has failed. */
export const isUnanswered = (error: unknown) =>
  !(error instanceof HttpError) || error.status === 0 || error.status >= 500;

export interface UploadProgress {
  loaded: number;
  total: number;
}

type Headers = Record<string, string>;

export interface RequestOptions {
  params?: Record<string, string | number>;
  /** In addition to the client's own, or in their place. */
  headers?: Headers;
  onUploadProgress?: (progress: UploadProgress) => void;
  /**
   * In milliseconds; 0 for none. An upload gets it anew whenever some of it has been sent. Until then, it
   * may wait for others: browsers only send a few at a time.
   */
  timeLimit?: number;
}

type Send = <T = unknown>(path: string, body?: unknown, options?: RequestOptions) => Promise<T>;

export interface HttpClient {
  get<T = unknown>(path: string, options?: RequestOptions): Promise<T>;
  post: Send;
  put: Send;
  delete: Send;
}

/** What is being sent, such as an upload. */
const writes = new Set<Promise<unknown>>();
export const unfinishedWrites: ReadonlySet<Promise<unknown>> = writes;

const isAbsoluteUrl = (text: string) => /^https?:\/\//i.test(text);

function parseBody(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/**
 * A REST client for one base URL. `headers` may be a function of the request URL. Responses are
 * parsed as JSON; failures reject with an `HttpError`. Uses XMLHttpRequest because fetch doesn't
 * report upload progress.
 */
export function createHttpClient(
  headers: Headers | ((url: string) => Headers),
  baseUrl = '',
): HttpClient {
  const base = isAbsoluteUrl(baseUrl) ? baseUrl : getMainDomain();

  function send<T>(method: string, path: string, body: unknown, options: RequestOptions = {}) {
    return new Promise<T>((resolve, reject) => {
      const request = new XMLHttpRequest();
      const url = isAbsoluteUrl(path) ? path : `${base}${path}`;
      request.open(method, appendParamToUrl(url, options.params));
      const usual = typeof headers === 'function' ? headers(url) : headers;
      const sent = { ...usual, ...options.headers };
      for (const [name, value] of Object.entries(sent)) request.setRequestHeader(name, value);

      request.onload = () => {
        const { status } = request;
        const data = parseBody(request.responseText);
        if (status >= 200 && status < 300) resolve(data as T);
        else reject(new HttpError(`Request failed with status code ${status}`, status, data));
      };
      request.onerror = () => reject(new HttpError('Network Error', 0));

      const { timeLimit = method === 'GET' ? READ_TIME_LIMIT : WRITE_TIME_LIMIT } = options;
      let timer: ReturnType<typeof setTimeout> | undefined;
      const limitTo = (ms: number) => {
        clearTimeout(timer);
        if (!timeLimit) return;
        timer = setTimeout(() => {
          reject(new HttpError(TIMED_OUT, 0));
          request.abort();
        }, ms);
      };
      request.onloadend = () => clearTimeout(timer);
      if (body instanceof FormData) {
        request.upload.onprogress = ({ loaded, total }) => {
          // The server answers later, the more it has to store.
          limitTo(timeLimit + loaded / STORED_PER_MS);
          options.onUploadProgress?.({ loaded, total });
        };
      } else limitTo(timeLimit);

      if (body instanceof FormData || body === undefined) {
        request.send(body);
      } else {
        request.setRequestHeader('Content-Type', 'application/json');
        request.send(JSON.stringify(body));
      }
    });
  }

  async function write<T>(...request: Parameters<typeof send>) {
    const answer = send<T>(...request);
    writes.add(answer);
    try {
      return await answer;
    } finally {
      writes.delete(answer);
    }
  }

  return {
    get: (path, options) => send('GET', path, undefined, options),
    post: (path, body, options) => write('POST', path, body, options),
    put: (path, body, options) => write('PUT', path, body, options),
    delete: (path, body, options) => write('DELETE', path, body, options),
  };
}
