import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { deserialize, serialize } from 'node:v8';
import type { Sessions } from './store/sessions';

const FILE = fileURLToPath(new URL('../node_modules/.sessions', import.meta.url));

/** Resumes the sessions of the last process, and leaves these to the next one. */
export function keepSessions({ bySessionKey }: Sessions): void {
  const kept: typeof bySessionKey = existsSync(FILE) ? deserialize(readFileSync(FILE)) : new Map();
  for (const [key, session] of kept) bySessionKey.set(key, session);
  process.on('exit', () => writeFileSync(FILE, serialize(bySessionKey)));
}
