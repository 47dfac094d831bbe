import type { IncomingMessage } from 'node:http';
import { totalmem } from 'node:os';
import busboy from 'busboy';

/** An uploaded file, with the name of the form field that carried it. */
export interface Upload {
  field: string;
  name: string;
  type: string;
  bytes: Buffer;
}

export interface Body {
  /** The parsed JSON body, or the plain fields of a form. */
  values: Record<string, unknown>;
  uploads: Upload[];
}

/** The client's limit for a file, and room for the form around it. */
const MAX_FORM_BYTES = 2_000_000_000 + 100_000;
const MAX_JSON_BYTES = 50_000_000;
/** Without a file, REST calls carry a few short texts. */
const MAX_VALUES_BYTES = 100_000;
/** Half of the machine's memory, or of the container's. */
const MEMORY_BUDGET = Math.min(totalmem(), process.constrainedMemory() || Infinity) / 2;

/** A file's name without characters that turn its direction and so hide its true extension. */
export const plainName = (name: string) => name.replace(/\p{Bidi_Control}/gu, '');

export class BodyTooLarge extends Error {}

/** Uploads are kept in memory, and joining their chunks takes as much again for a moment. */
const hasRoomFor = (bytes: number) => process.memoryUsage.rss() + bytes < MEMORY_BUDGET;

/** The parsed body; undefined if it is empty or not valid JSON. */
export async function readJSON(
  request: IncomingMessage,
  maxBytes = MAX_JSON_BYTES,
): Promise<unknown> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request) {
    size += chunk.length;
    if (size <= maxBytes) chunks.push(chunk);
  }
  if (size > maxBytes) throw new BodyTooLarge();
  try {
    return JSON.parse(Buffer.concat(chunks).toString());
  } catch {
    return undefined;
  }
}

export async function readBody(request: IncomingMessage, takesFiles: boolean): Promise<Body> {
  const type = request.headers['content-type'] ?? '';
  if (/^(multipart\/form-data|application\/x-www-form-urlencoded)/.test(type)) {
    return readForm(request, takesFiles ? MAX_FORM_BYTES : MAX_VALUES_BYTES);
  }
  const values = await readJSON(request, MAX_VALUES_BYTES);
  return { values: typeof values === 'object' ? { ...values } : {}, uploads: [] };
}

function readForm(request: IncomingMessage, maxBytes: number): Promise<Body> {
  const fits = (bytes: number) => bytes <= maxBytes && hasRoomFor(bytes);
  return new Promise((resolve, reject) => {
    if (!fits(Number(request.headers['content-length'] ?? 0))) throw new BodyTooLarge();
    const body: Body = { values: {}, uploads: [] };
    const form = busboy({ headers: request.headers, defParamCharset: 'utf8' });
    form.on('field', (name, value) => {
      body.values[name] = value;
    });
    form.on('file', (field, stream, { filename, mimeType }) => {
      const chunks: Buffer[] = [];
      stream.on('data', (chunk) => chunks.push(chunk));
      stream.on('error', reject);
      stream.on('end', () => {
        body.uploads.push({
          field,
          name: plainName(filename ?? field),
          type: mimeType,
          bytes: Buffer.concat(chunks),
        });
      });
    });
    form.on('close', () => resolve(body));
    form.on('error', reject);
    request.on('error', reject);
    request.pipe(form);

    // A chunked body announces no length, and other uploads may use up the memory meanwhile.
    let size = 0;
    request.on('data', function count(chunk: Buffer) {
      size += chunk.length;
      if (fits(size)) return;
      reject(new BodyTooLarge());
      request.off('data', count).unpipe(form).resume();
      form.destroy();
    });
  });
}
