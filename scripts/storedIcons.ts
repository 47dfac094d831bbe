import { createHash } from 'node:crypto';
import { far } from '@fortawesome/free-regular-svg-icons';
import { fas } from '@fortawesome/free-solid-svg-icons';
import type { Plugin } from 'vite';

const INDEX = 'virtual:stored-icons';
const NAMES = 'virtual:stored-icon-names';
const ICON = 'virtual:stored-icon/';

/** In the icon picker's order: alphabetical, with an icon's aliases right after it. */
const names = Object.entries(fas)
  .sort(([, a], [, b]) => a.iconName.localeCompare(b.iconName, 'en'))
  .map(([name]) => name);

/** File names are lower case: some aliases differ only in case, which not every disk tells apart. */
const namesByFile = new Map(names.map((name) => [name.toLowerCase(), name]));

const outlinesOf = (name: string) => JSON.stringify({ solid: fas[name], regular: far[name] });

/** A file with the set's first icons, which menus use most. An icon keeps its code point for good. */
const USUAL = 'usual';
const usualCode = `export const icons = {${names
  .filter((name) => fas[name]?.icon[3].startsWith('f0'))
  .map((name) => `${name}:${outlinesOf(name)}`)}};`;

function codeOf(file: string) {
  if (file === USUAL) return usualCode;
  const name = namesByFile.get(file);
  if (!name) throw new Error(`There is no icon ${file}`);
  return `export const { solid, regular } = ${outlinesOf(name)};`;
}

const version = createHash('sha256')
  .update(JSON.stringify([fas, far]) + usualCode)
  .digest('hex')
  .slice(0, 8);

const indexCode = (folder: string) => `
  const fetchFile = (file) => import(/* @vite-ignore */ '${folder}' + file + '.js');
  export const fetchIcon = async (name) =>
    (await fetchFile('${USUAL}')).icons[name] ?? fetchFile(name.toLowerCase());`;

/**
 * Emits a file of the usual icons and one for each icon, so that a page fetches few files and hardly
 * more than the icons that the organisation chose, and a module that lists the names.
 */
export const storedIcons: Plugin = {
  name: 'stored-icons',
  resolveId: (id) => (id === INDEX || id === NAMES || id.startsWith(ICON) ? `\0${id}` : undefined),
  load(id) {
    const isBuild = this.environment.config.command === 'build';
    if (id === `\0${INDEX}`) return indexCode(isBuild ? `./icons-${version}/` : `/@id/${ICON}`);
    if (id === `\0${NAMES}`) return `export const iconNames = new Set('${names}'.split(','));`;
    if (id.startsWith(`\0${ICON}`)) return codeOf(id.slice(ICON.length + 1, -'.js'.length));
  },
  generateBundle() {
    for (const file of [USUAL, ...namesByFile.keys()]) {
      const fileName = `assets/icons-${version}/${file}.js`;
      this.emitFile({ type: 'asset', fileName, source: codeOf(file) });
    }
  },
};
