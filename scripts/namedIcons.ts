import * as brands from '@fortawesome/free-brands-svg-icons';
import * as regular from '@fortawesome/free-regular-svg-icons';
import * as solid from '@fortawesome/free-solid-svg-icons';
import type { Plugin } from 'vite';

const sets: Record<string, object> = { brands, regular, solid };
const SET_IMPORT = /import \{([^}]+)\} from ["']@fortawesome\/free-(\w+)-svg-icons["'];?/g;
const ICON = 'virtual:named-icon/';

/** Takes "faTimes" or "faEye as faEyeRegular". */
function importIcon(specifier: string, set: string) {
  const [name, local = name] = specifier.trim().split(' as ');
  return `import ${local} from '${ICON}${set}/${name}';`;
}

/**
 * Turns each icon imported by name into its own module. An icon set is a single module, so the
 * first chunk would otherwise contain the icons of every screen.
 */
export const namedIcons: Plugin = {
  name: 'named-icons',
  apply: 'build',
  transform: {
    order: 'post',
    filter: { id: /\.tsx?$/, code: '-svg-icons' },
    handler: (code) => ({
      code: code.replace(SET_IMPORT, (_, specifiers: string, set: string) =>
        specifiers
          .split(',')
          .map((specifier) => importIcon(specifier, set))
          .join(' '),
      ),
      map: null,
    }),
  },
  resolveId: (id) => (id.startsWith(ICON) ? `\0${id}` : undefined),
  load(id) {
    if (!id.startsWith(`\0${ICON}`)) return;
    const [set = '', name = ''] = id.slice(ICON.length + 1).split('/');
    const icon = (sets[set] as Record<string, unknown> | undefined)?.[name];
    return { code: `export default ${JSON.stringify(icon)}`, moduleSideEffects: false };
  },
};
