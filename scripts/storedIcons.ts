import { createHash } from 'node:crypto';
import { far } from '@fortawesome/free-regular-svg-icons';
import { fas } from '@fortawesome/free-solid-svg-icons';
import type { Plugin } from 'vite';

const INDEX = 'virtual:stored-icons';
const ICON = 'virtual:stored-icon/';

/** Icons have aliases; each file is named after the icon's first name. */
const files = new Map<string, string>();
const names = Object.entries(fas).map(([name, { iconName }]) => {
  const file = files.get(iconName) ?? name;
  files.set(iconName, file);
  return file === name ? name : `${name}=${file}`;
});

const codeOf = (name: string) =>
  `export const solid = ${JSON.stringify(fas[name])}, regular = ${JSON.stringify(far[name])};`;

const version = createHash('sha256')
  .update(JSON.stringify([fas, far]))
  .digest('hex')
  .slice(0, 8);

const indexCode = (folder: string) => `
  const files = new Map(
    '${names}'.split(',').map((entry) => {
      const [name, file = name] = entry.split('=');
      return [name, file];
    }),
  );
  export const hasIcon = (name) => files.has(name);
  export const fetchIcon = (name) =>
    import(/* @vite-ignore */ '${folder}' + files.get(name) + '.js');`;

/**
 * Emits one file per icon, so that a page fetches only those the organisation chose. The bundle
 * itself contains just the names.
 */
export const storedIcons: Plugin = {
  name: 'stored-icons',
  resolveId: (id) => (id === INDEX || id.startsWith(ICON) ? `\0${id}` : undefined),
  load(id) {
    const isBuild = this.environment.config.command === 'build';
    if (id === `\0${INDEX}`) return indexCode(isBuild ? `./icons-${version}/` : `/@id/${ICON}`);
    if (id.startsWith(`\0${ICON}`)) return codeOf(id.slice(ICON.length + 1, -'.js'.length));
  },
  generateBundle() {
    for (const name of files.values()) {
      const fileName = `assets/icons-${version}/${name}.js`;
      this.emitFile({ type: 'asset', fileName, source: codeOf(name) });
    }
  },
};
