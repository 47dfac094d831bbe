import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import type { Plugin } from 'vite';
import { en } from '../lib/phrases/en.ts';

const ALL = /\/lib\/phrases\/en\.ts$/;
const TEXT = /(["'`])(\w+)\1/g;
/** An id that is put together, such as `grid_${type}_page`. */
const COMPOSED = /`(\w+_)\$\{[^`{}]*\}(\w*)`/g;

const phrases: Record<string, string> = en;
const ids = Object.keys(en);

function idsIn(code: string) {
  const named = [...code.matchAll(TEXT)].map(([, , text = '']) => text);
  const composed = [...code.matchAll(COMPOSED)].flatMap(([, start = '', end = '']) =>
    ids.filter((id) => id.startsWith(start) && id.endsWith(end)),
  );
  return [...new Set([...named, ...composed])].filter((id) => Object.hasOwn(en, id));
}

const sourcesIn = (folder: string) => {
  const path = fileURLToPath(new URL(`../${folder}/`, import.meta.url));
  return readdirSync(path, { recursive: true, encoding: 'utf8' })
    .filter((name) => /^(?!phrases\/).*(?<!\.test)\.tsx?$/.test(name))
    .map((name) => readFileSync(path + name, 'utf8'));
};

/** A module for the phrases whose ids stand nowhere as a text, so that they are always there. */
function unnamedPhrases() {
  const named = new Set([...sourcesIn('app'), ...sourcesIn('lib')].flatMap(idsIn));
  const unnamed = Object.entries(en).filter(([id]) => !named.has(id));
  return `export const en = ${JSON.stringify(Object.fromEntries(unnamed))};`;
}

/**
 * Lets each module bring along the English phrases whose ids it names. Otherwise the first chunk would
 * hold the texts of every screen. A text that several files name is in each: a shared one would cost a
 * request of its own.
 */
export const namedPhrases: Plugin = {
  name: 'named-phrases',
  apply: 'build',
  transform: {
    order: 'post',
    filter: { id: /\/(app|lib)\/.*\.tsx?$/ },
    handler(code, id) {
      if (ALL.test(id)) return { code: unnamedPhrases(), map: null };
      const named = idsIn(code).map((phrase) => [phrase, phrases[phrase]]);
      if (named.length === 0) return null;
      const texts = JSON.stringify(Object.fromEntries(named));
      const addition = `import { en as $phrases } from 'lib/phrases/en';Object.assign($phrases,${texts});`;
      return { code: `${code}\n${addition}`, map: null };
    },
  },
};
