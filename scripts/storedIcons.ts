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

function codeOf(file: string) {
  const name = namesByFile.get(file);
  if (!name) throw new Error(`There is no icon ${file}`);
  return `export const solid = ${JSON.stringify(fas[name])}, regular = ${JSON.stringify(far[name])};`;
}

const version = createHash('sha256')
  .update(JSON.stringify([fas, far]))
  .digest('hex')
  .slice(0, 8);

const indexCode = (folder: string) =>
  `export const fetchIcon = (name) => import(/* @vite-ignore */ '${folder}' + name.toLowerCase() + '.js');`;

/**
 * Emits one file per icon name, so that a page fetches only the icons that the organisation chose,
 * and a module that lists the names.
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
    for (const file of namesByFile.keys()) {
      const fileName = `assets/icons-${version}/${file}.js`;
      this.emitFile({ type: 'asset', fileName, source: codeOf(file) });
    }
  },
};
