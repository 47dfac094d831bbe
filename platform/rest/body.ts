import type { IncomingMessage } from 'node:http';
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

/** The parsed body; undefined if it is empty or not valid JSON. */
export async function readJSON(request: IncomingMessage): Promise<unknown> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  try {
    return JSON.parse(Buffer.concat(chunks).toString());
  } catch {
    return undefined;
  }
}

export async function readBody(request: IncomingMessage): Promise<Body> {
  const type = request.headers['content-type'] ?? '';
  if (/^(multipart\/form-data|application\/x-www-form-urlencoded)/.test(type)) {
    return readForm(request);
  }
  const values = await readJSON(request);
  return { values: typeof values === 'object' ? { ...values } : {}, uploads: [] };
}

function readForm(request: IncomingMessage): Promise<Body> {
  return new Promise((resolve, reject) => {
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
          name: filename ?? field,
          type: mimeType,
          bytes: Buffer.concat(chunks),
        });
      });
    });
    form.on('close', () => resolve(body));
    form.on('error', reject);
    request.on('error', reject);
    request.pipe(form);
  });
}
