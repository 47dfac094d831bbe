/** The layers of ARCHITECTURE.md: what each consists of, and which others it may import. */

type LayerName =
  'tools' | 'entry' | 'screens' | 'ui' | 'hooks' | 'transport' | 'base' | 'lib' | 'platform';

interface Layer {
  /** Folders and files. The longest match decides, so a subfolder can be in another layer. */
  paths: string[];
  uses: LayerName[];
}

const client: LayerName[] = ['screens', 'ui', 'hooks', 'transport', 'base', 'lib'];

const layers: Record<LayerName, Layer> = {
  tools: { paths: ['e2e', 'scripts', 'app/testing'], uses: ['entry', ...client, 'platform'] },
  entry: { paths: ['app/index.tsx', 'app/Root'], uses: client },
  screens: { paths: ['app/_views', 'app/plugins'], uses: ['ui', 'hooks', 'base', 'lib'] },
  ui: {
    paths: ['app/navigation', 'app/_components', 'app/native', 'app/plugins/qFrame'],
    uses: ['hooks', 'base', 'lib'],
  },
  hooks: { paths: ['app/vantor/hooks', 'app/vantor/polyfill'], uses: ['transport', 'base', 'lib'] },
  transport: {
    paths: ['app/vantor/gql', 'app/vantor/client', 'app/vantor/local', '@apollo'],
    uses: ['base', 'lib'],
  },
  base: {
    paths: ['app/_helpers', 'app/_translate', 'app/types', 'app/sw'],
    uses: ['lib'],
  },
  lib: { paths: ['lib'], uses: [] },
  platform: { paths: ['platform'], uses: [] },
};

/** The tables from a route, dialog or drawer to its view. They may load screens on demand. */
const viewMaps = [
  'app/navigation/routing/screens.ts',
  'app/_components/Modals/modalMap.ts',
  'app/navigation/RightDrawer/rightDrawerTypeMap.ts',
];

const places = (Object.keys(layers) as LayerName[])
  .flatMap((layer) => layers[layer].paths.map((path) => ({ layer, path })))
  .sort((a, b) => b.path.length - a.path.length);

/** Takes a path from the repository's root, with or without its extension, or a package name. */
export const layerOf = (file: string) =>
  places.find(
    ({ path }) => `${file}/`.startsWith(`${path}/`) || file === path.replace(/\.tsx?$/, ''),
  )?.layer;

export function mayImport(file: string, target: string, isOnDemand: boolean) {
  const isTest = /\.test\.tsx?$/.test(file);
  // Unit tests and browser tests share one fake of the phone.
  if (isTest && target === 'e2e/fakeBridge') return true;
  // The app's tests may import anything, since they run it against the platform.
  const from = isTest && file.startsWith('app/') ? 'tools' : layerOf(file);
  const to = layerOf(target);
  if (!from || !to) return false;
  if (to === 'screens' && isOnDemand && viewMaps.includes(file)) return true;
  return from === to || layers[from].uses.includes(to);
}
