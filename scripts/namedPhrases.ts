import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { type Plugin, runnerImport } from 'vite';

const path = (name: string) => fileURLToPath(new URL(`../${name}`, import.meta.url));
const ALL = /\/lib\/phrases\/en\.ts$/;
const TEXT = /(["'`])(\w+)\1/g;
/** An id that is put together, such as `grid_${type}_page`. */
const COMPOSED = /`(\w+_)\$\{[^`{}]*\}(\w*)`/g;

/** Read by builds only. An import would restart the development server whenever a text changes. */
let phrases: Record<string, string> = {};

function idsIn(code: string) {
  const named = [...code.matchAll(TEXT)].map(([, , text = '']) => text);
  const composed = [...code.matchAll(COMPOSED)].flatMap(([, start = '', end = '']) =>
    Object.keys(phrases).filter((id) => id.startsWith(start) && id.endsWith(end)),
  );
  return [...new Set([...named, ...composed])].filter((id) => Object.hasOwn(phrases, id));
}

const sourcesIn = (folder: string) => {
  const folderPath = path(`${folder}/`);
  return readdirSync(folderPath, { recursive: true, encoding: 'utf8' })
    .filter((name) => /^(?!phrases\/).*(?<!\.test)\.tsx?$/.test(name))
    .map((name) => readFileSync(folderPath + name, 'utf8'));
};

/** A module for the phrases whose ids stand nowhere as a text, so that they are always there. */
function unnamedPhrases() {
  const named = new Set([...sourcesIn('app'), ...sourcesIn('lib')].flatMap(idsIn));
  const unnamed = Object.entries(phrases).filter(([id]) => !named.has(id));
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
  async buildStart() {
    const { module } = await runnerImport<{ en: typeof phrases }>(path('lib/phrases/en.ts'));
    phrases = module.en;
  },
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
