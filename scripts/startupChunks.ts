import type { Plugin, Rolldown } from 'vite';

/**
 * The lazy-loaded modules that a first screen is rendered from. What belongs in their chunks
 * follows from their static imports, after tree shaking; a dynamic import ends a chunk.
 */
const ROOT = /\/app\/Root\/Root\.tsx$/;
const SIGN_IN = /\/app\/_views\/LoginView\/index\.tsx?$/;
const SIGN_IN_FOLDER = /\/app\/_views\/LoginView\//;
const MEMBER = /\/app\/(Root\/App\.tsx|_views\/HomeView\/HomeViewIndex\.ts)$/;

/** Makes V8 compile a file in the background while it downloads, not function by function later. */
const COMPILE_HINT = '//# allFunctionsCalledOnLoad\n';

/** The given nodes of a graph, and all that can be reached from them. */
function reachable<T>(start: T[], next: (node: T) => readonly T[]) {
  const found = new Set(start);
  for (const node of found) for (const other of next(node)) found.add(other);
  return found;
}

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
 * Packs the first screens into a few chunks that all download at once. Without it, each module that
 * a first screen shares with a later one would cost a request of its own.
 */
export function startupChunks(): Plugin {
  let signInOnly = new Set<string>();
  /** A module goes to the first group that has it. Groups include their modules' imports. */
  const groups: Rolldown.CodeSplittingGroup[] = [
    { name: 'start', tags: ['$initial'] },
    { name: 'root', test: ROOT },
    { name: 'signIn', test: (id) => signInOnly.has(id), includeDependenciesRecursively: false },
    // What is left of sign-in's imports is what it shares with other screens.
    { name: 'shared', test: SIGN_IN },
    { name: 'member', test: MEMBER },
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
      const ids = [...this.getModuleIds()];
      const withImports = (start: string[]) =>
        reachable(start, (id) => this.getModuleInfo(id)?.importedIds ?? []);
      const lazy = ids.filter((id) => this.getModuleInfo(id)?.dynamicImporters.length);
      const others = withImports(lazy.filter((id) => !SIGN_IN_FOLDER.test(id)));
      const signIn = withImports(lazy.filter((id) => SIGN_IN.test(id)));
      signInOnly = new Set([...signIn].filter((id) => !others.has(id)));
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
