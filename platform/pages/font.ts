import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';

const FONT_PATH = '/fonts/assistant/';
const WEIGHTS = [200, 300, 400, 600, 700, 800];
const folder = dirname(createRequire(import.meta.url).resolve('@fontsource/assistant/400.css'));

let sheet: Promise<string> | undefined;

/** Serves the stylesheet that a web font service would, so that pages need no other host. */
export function fontSheet(): Promise<string> {
  sheet ??= Promise.all(
    WEIGHTS.map((weight) => readFile(join(folder, `${weight}.css`), 'utf8')),
  ).then((parts) => parts.join('\n').replaceAll('./files/', FONT_PATH));
  return sheet;
}

export async function fontFile(path: string): Promise<Buffer | undefined> {
  const name = path.startsWith(FONT_PATH) ? path.slice(FONT_PATH.length) : '';
  if (!/^[\w-]+\.woff2?$/.test(name)) return undefined;
  return readFile(join(folder, 'files', name)).catch(() => undefined);
}
