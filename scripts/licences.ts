import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Plugin } from 'vite';

/** The icons reach the build without modules of their own, and so does what the bundler adds. */
const WITHOUT_MODULES = [
  '@fortawesome/free-brands-svg-icons',
  '@fortawesome/free-regular-svg-icons',
  '@fortawesome/free-solid-svg-icons',
  'rolldown',
  'vite',
].map((name) => fileURLToPath(new URL(`../node_modules/${name}`, import.meta.url)));

const NOTICE = /^(licen[cs]e|notice|copying|copyright)/i;
const README_SECTION = /^#+ [^\n]*licen[cs]e[\s\S]*/im;

/** The package that a module belongs to. What one has copied from another is part of it. */
export function packageOf(id: string): string | undefined {
  const folder = /^.*\/node_modules\/(@[^/]+\/)?[^/]+/.exec(id)?.[0];
  if (!folder || existsSync(join(folder, 'package.json'))) return folder;
  return packageOf(dirname(folder));
}

/** Its notices: files, or else a section of the README, or else what it declares. */
function noticesOf(folder: string) {
  const read = (name: string) => readFileSync(join(folder, name), 'utf8').trim();
  const { name, version, license, author, repository } = JSON.parse(read('package.json'));
  const files = readdirSync(folder);
  const notices = files.filter((file) => NOTICE.test(file)).map(read);
  if (!notices.length && files.includes('README.md')) {
    notices.push(...(README_SECTION.exec(read('README.md')) ?? []));
  }
  if (!notices.length && !license) throw new Error(`${name} states no licence`);
  const source = [author?.name ?? author, repository?.url ?? repository].filter(Boolean).join(', ');
  return {
    title: `${name} ${version}: ${license}`,
    text: notices.join('\n\n') || `No text of the licence comes with this. Source: ${source}`,
  };
}

/** Emits /licenses.txt, with the notices that the packages in the bundle ask to be passed on. */
export const licences: Plugin = {
  name: 'licences',
  apply: 'build',
  generateBundle(_, bundle) {
    const ids = Object.values(bundle).flatMap((file) =>
      file.type === 'chunk' ? file.moduleIds : [],
    );
    const folders = new Set([...WITHOUT_MODULES, ...ids.flatMap((id) => packageOf(id) ?? [])]);
    const titles = new Map<string, Set<string>>();
    for (const { title, text } of [...folders].map(noticesOf)) {
      titles.set(text, (titles.get(text) ?? new Set()).add(title));
    }
    const sections = [...titles].map(
      ([text, names]) => `${[...names].sort().join('\n')}\n\n${text}`,
    );
    const source = `${sections.sort().join(`\n\n${'-'.repeat(80)}\n\n`)}\n`;
    this.emitFile({ type: 'asset', fileName: 'licenses.txt', source });
  },
};
