import type { Plugin, Rolldown } from 'vite';
import { reachable, sharedFiles } from './sharedFiles.ts';

/**
 * The lazy-loaded modules that a first screen is rendered from. What belongs in their chunks
 * follows from their static imports, after tree shaking; a dynamic import ends a chunk.
 */
const ROOT = /\/app\/Root\/Root\.tsx$/;
const SIGN_IN = /\/app\/_views\/LoginView\/index\.tsx?$/;
const SIGN_IN_FOLDER = /\/app\/_views\/LoginView\//;
const MEMBER =
  /\/app\/(Root\/App\.tsx|_views\/HomeView\/HomeViewIndex\.ts|_components\/elements\/UserAvatarBadges\.tsx)$/;
/** What the frame loads once the first list is shown, and the dialogs that it loads ahead of time. */
const FRAME =
  /\/app\/.*\/(BodyOfType|DropDownMenu|MobileSidebar|TitleDescriptionTooltip|ConfirmActionModalBody|ManageDraftModalBody)\.tsx$/;
/**
 * What members open every day, and the screens that are made of most modules. A file is named after
 * the first of these that it holds.
 */
const DAILY = [
  /\/PostViews\/PostDetailsComponent\.tsx$/,
  /\/RoomViews\/RoomViews\.tsx$/,
  /\/ChatView\/ChatView\.tsx$/,
  /\/AddPost\/AddPost\.tsx$/,
  /\/SearchView\/SearchView\.tsx$/,
  /\/ProfileView\/ProfileView\.tsx$/,
  /\/Pages\/Details\/Details\.tsx$/,
  /\/ViewerInputDefaultDashboard\.tsx$/,
  /\/WebParsedContent\.tsx$/,
  /\/BadgesView\.tsx$/,
  /\/HomePages\.tsx$/,
];
/** The tables of dialogs and of plugins' settings, which open on a press. */
const ON_DEMAND = /\/(modalMap|pluginTypeToPluginSettingsMaps)\.ts$/;

/** Makes V8 compile a file in the background while it downloads, not function by function later. */
const COMPILE_HINT = '//# allFunctionsCalledOnLoad\n';

/** The chunks that are loaded together with the matching modules. */
function chunksOf(bundle: Rolldown.OutputBundle, ...patterns: RegExp[]) {
  const chunks = Object.values(bundle).filter((file) => file.type === 'chunk');
  const start = patterns.flatMap((pattern) => {
    const found = chunks.filter(({ moduleIds }) => moduleIds.some((id) => pattern.test(id)));
    if (!found.length) throw new Error(`No module matches ${pattern}`);
    return found;
  });
  return [...reachable(start, ({ imports }) => chunks.filter((c) => imports.includes(c.fileName)))];
}

/** "PostViews" for ".../PostViews/index.tsx". */
const nameOf = (id = '') => id.replace(/(\/index)?(\.[^/]*)?$/, '').replace(/.*\//, '');

/** Runs before any module has loaded, so it can't use lib/session. A wrong guess only costs time. */
const preloadScript = (member: string[], signIn: string[]) => `{
  let hasSession = false;
  try {
    hasSession = /(^|; )session_key=[^;]/.test(document.cookie) || sessionStorage.session_key || localStorage.session_key;
  } catch {}
  for (const href of hasSession ? ${JSON.stringify(member)} : ${JSON.stringify(signIn)}) {
    document.head.append(Object.assign(document.createElement('link'), { rel: 'modulepreload', crossOrigin: '', href }));
  }
}`;

/**
 * Packs the first screens into a few chunks that all download at once, and the later ones into few
 * files. Without it, each module that some screens share would cost a request of its own.
 */
export function startupChunks(): Plugin {
  let signInOnly = new Set<string>();
  let loaded = new Set<string>();
  const fileNames = new Map<string, string>();
  /** A module goes to the first group that has it. Groups include their modules' imports. */
  const groups: Rolldown.CodeSplittingGroup[] = [
    { name: 'start', tags: ['$initial'] },
    { name: 'root', test: ROOT },
    { name: 'signIn', test: (id) => signInOnly.has(id), includeDependenciesRecursively: false },
    // What is left of sign-in's imports is what it shares with other screens.
    { name: 'shared', test: SIGN_IN },
    { name: 'member', test: MEMBER },
    // Tree shaking removes some of the first screens' imports, which later ones may still need.
    { name: 'frame', test: (id) => loaded.has(id), includeDependenciesRecursively: false },
    {
      name: (id) => fileNames.get(id) ?? null,
      debugName: 'later screens',
      includeDependenciesRecursively: false,
    },
  ];

  return {
    name: 'startup-chunks',
    apply: 'build',
    config: () => ({
      build: {
        rolldownOptions: {
          preserveEntrySignatures: false,
          output: { codeSplitting: { groups } },
        },
      },
    }),
    buildEnd() {
      const graph = new Map(
        [...this.getModuleIds()].map((id) => {
          const info = this.getModuleInfo(id);
          return [
            id,
            {
              size: info?.code?.length ?? 0,
              imports: info?.importedIds ?? [],
              lazyImports: info?.dynamicallyImportedIds ?? [],
            },
          ];
        }),
      );
      const ids = [...graph.keys()];
      const matching = (...patterns: RegExp[]) =>
        patterns.flatMap((pattern) => {
          const found = ids.filter((id) => pattern.test(id));
          if (!found.length) throw new Error(`No module matches ${pattern}`);
          return found;
        });
      const withImports = (start: string[]) =>
        reachable(start, (id) => graph.get(id)?.imports ?? []);
      const lazy = new Set([...graph.values()].flatMap(({ lazyImports }) => lazyImports));

      const others = withImports([...lazy].filter((id) => !SIGN_IN_FOLDER.test(id)));
      const signIn = withImports(matching(SIGN_IN));
      signInOnly = new Set([...signIn].filter((id) => !others.has(id)));

      const entries = ids.filter((id) => this.getModuleInfo(id)?.isEntry);
      loaded = withImports([...entries, ...matching(ROOT, SIGN_IN, MEMBER, FRAME)]);
      const daily = matching(...DAILY);
      const files = sharedFiles(graph, {
        loaded,
        daily: new Set(daily),
        onDemand: new Set(matching(ON_DEMAND)),
      });
      const names = new Set<string>();
      for (const [index, modules] of files.entries()) {
        const first =
          daily.find((id) => modules.includes(id)) ?? modules.find((id) => lazy.has(id));
        const name = nameOf(first ?? modules[0]);
        // Groups of one name would be one file.
        const unique = names.has(name) ? name + index : name;
        names.add(unique);
        for (const id of modules) fileNames.set(id, unique);
      }
    },
    transformIndexHtml: {
      order: 'post',
      handler(html, { bundle = {} }) {
        const urlsOf = (screen: RegExp) =>
          chunksOf(bundle, ROOT, screen)
            .map(({ fileName }) => `/${fileName}`)
            .filter((url) => !html.includes(url));
        const children = preloadScript(urlsOf(MEMBER), urlsOf(SIGN_IN));
        return [{ tag: 'script', children, injectTo: 'head' }];
      },
    },
    generateBundle: {
      // Last, since the hint only counts on a file's first line.
      order: 'post',
      handler(_options, bundle) {
        for (const chunk of chunksOf(bundle, ROOT, SIGN_IN, MEMBER)) {
          chunk.code = COMPILE_HINT + chunk.code;
        }
      },
    },
  };
}
