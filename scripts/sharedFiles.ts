/** What the packing has to know of a module. */
export interface ModuleNode {
  /** Length of its code. */
  size: number;
  imports: readonly string[];
  lazyImports: readonly string[];
}

type Graph = ReadonlyMap<string, ModuleNode>;

interface Options {
  /** What every screen has loaded: the first screens' code and the frame's. */
  loaded: ReadonlySet<string>;
  /** Lazy-loaded modules that are opened most, so that their requests and bytes count for more. */
  daily: ReadonlySet<string>;
  /** Modules that list what opens only on a press: dialogs, settings forms. */
  onDemand: ReadonlySet<string>;
}

/** Compressed bytes that a slow line carries in the time that one more request takes. */
const REQUEST = 30_000;
/** The most bytes that a screen may load in vain altogether, crumbs apart. */
const DETOUR = 40_000;
const CRUMB = 3000;
/** How many of the other screens a daily one outweighs. */
const DAILY = 12;
/** Compressed size of a module, relative to its code. */
const COMPRESSION = 0.2;

/** The given nodes of a graph, and all that can be reached from them. */
export function reachable<T>(start: Iterable<T>, next: (node: T) => Iterable<T>) {
  const found = new Set(start);
  for (const node of found) for (const other of next(node)) found.add(other);
  return found;
}

interface File {
  modules: string[];
  size: number;
  /** The lazy-loaded modules that have it fetched. */
  users: Set<string>;
  imports: Set<File>;
  /** Itself, and all that loads with it. */
  loads: Set<File>;
}

/** For each module, the lazy-loaded modules that need it before anything else has loaded it. */
function usersByModule(graph: Graph, { loaded, onDemand }: Options) {
  const withImports = (id: string) => reachable([id], (each) => graph.get(each)?.imports ?? []);
  /** What each lazy-loaded module imports, and where it is opened from. */
  const lazy = new Map([
    ['', { needs: loaded, present: new Set(loaded), openers: new Set<string>() }],
  ]);
  for (const [opener, { needs }] of lazy) {
    for (const id of needs) {
      if (onDemand.has(id)) continue;
      for (const opened of graph.get(id)?.lazyImports ?? []) {
        if (loaded.has(opened)) continue;
        const known = lazy.get(opened);
        if (known) known.openers.add(opener);
        else {
          const needs = withImports(opened);
          lazy.set(opened, { needs, present: new Set(needs), openers: new Set([opener]) });
        }
      }
    }
  }
  lazy.delete('');

  /** What has loaded wherever the module is opened from. */
  function presentBefore(openers: Set<string>) {
    const [first = loaded, ...others] = [...openers].map((id) => lazy.get(id)?.present ?? loaded);
    return new Set([...first].filter((id) => others.every((present) => present.has(id))));
  }
  for (let size = -1, next = 0; next !== size; ) {
    size = next;
    next = 0;
    for (const { present, openers } of lazy.values()) {
      for (const id of presentBefore(openers)) present.add(id);
      next += present.size;
    }
  }

  const users = new Map<string, Set<string>>();
  for (const [user, { needs, openers }] of lazy) {
    const before = presentBefore(openers);
    for (const id of needs) {
      if (loaded.has(id)) continue;
      const known = users.get(id) ?? new Set();
      users.set(id, known);
      if (!before.has(id)) known.add(user);
    }
  }
  return users;
}

/** One file for each set of users, so that nobody loads anything in vain. */
function exactFiles(graph: Graph, options: Options) {
  const byUsers = new Map<string, File>();
  const fileOf = new Map<string, File>();
  for (const [id, users] of usersByModule(graph, options)) {
    const key = [...users].join();
    const file = byUsers.get(key) ?? {
      modules: [],
      size: 0,
      users: new Set(users),
      imports: new Set(),
      loads: new Set(),
    };
    byUsers.set(key, file);
    fileOf.set(id, file);
    file.modules.push(id);
    file.size += (graph.get(id)?.size ?? 0) * COMPRESSION;
  }
  for (const [id, file] of fileOf) {
    for (const other of graph.get(id)?.imports ?? []) {
      const imported = fileOf.get(other);
      if (imported && imported !== file) file.imports.add(imported);
    }
  }
  return new Set(byUsers.values());
}

/**
 * Packs what screens load lazily into few files, and returns the modules of each. Files are joined
 * as long as the requests saved outweigh what some screens then load in vain.
 */
export function sharedFiles(graph: Graph, options: Options) {
  const files = exactFiles(graph, options);
  const weightOf = (user: string) => (options.daily.has(user) ? DAILY : 1);
  const updateLoads = () => {
    for (const file of files) file.loads = reachable([file], ({ imports }) => imports);
  };
  updateLoads();

  /** What is opened from the frame, unlike the parts of a screen, which find most files loaded. */
  const screens = new Set([...options.loaded].flatMap((id) => graph.get(id)?.lazyImports ?? []));
  /** What each user loads in vain so far. */
  const inVain = new Map<string, number>();

  /** What the users of `other` would load in vain with `file`. */
  function* detours(file: File, other: File) {
    for (const user of other.users) {
      if (file.users.has(user)) continue;
      let bytes = 0;
      for (const each of file.loads)
        if (each !== other && !each.users.has(user)) bytes += each.size;
      yield [user, bytes] as const;
    }
  }

  /** The weighted sum of the detours; infinite if it becomes too much for a screen. */
  function detour(file: File, other: File) {
    let sum = 0;
    for (const [user, bytes] of detours(file, other)) {
      const isTooMuch = bytes > CRUMB && (inVain.get(user) ?? 0) + bytes > DETOUR;
      if (isTooMuch && screens.has(user)) return Number.POSITIVE_INFINITY;
      sum += bytes * weightOf(user);
    }
    return sum;
  }

  /** Joined files must not import each other through a third one. */
  const isBetween = (file: File, other: File) =>
    [...file.loads].some((each) => each !== file && each !== other && each.loads.has(other));

  function gainOf(file: File, other: File) {
    let saved = 0;
    for (const user of file.users) if (other.users.has(user)) saved += REQUEST * weightOf(user);
    if (!saved) return 0;
    const gain = saved - detour(file, other);
    return gain > 0 ? gain - detour(other, file) : 0;
  }

  function bestPartner(file: File) {
    let best = { file, partner: file, gain: 0 };
    for (const partner of files) {
      if (partner === file) continue;
      const gain = gainOf(file, partner);
      if (gain > best.gain && !isBetween(file, partner) && !isBetween(partner, file)) {
        best = { file, partner, gain };
      }
    }
    return best;
  }

  function join(file: File, joined: File) {
    for (const [user, bytes] of [...detours(file, joined), ...detours(joined, file)]) {
      inVain.set(user, (inVain.get(user) ?? 0) + bytes);
    }
    files.delete(joined);
    file.modules.push(...joined.modules);
    file.size += joined.size;
    for (const user of joined.users) file.users.add(user);
    for (const each of joined.imports) file.imports.add(each);
    for (const each of files) if (each.imports.delete(joined)) each.imports.add(file);
    file.imports.delete(file);
    updateLoads();
    for (const each of file.loads) for (const user of file.users) each.users.add(user);
  }

  const offers = new Map([...files].map((file) => [file, bestPartner(file)]));
  for (;;) {
    const best = [...offers.values()].reduce((one, other) => (other.gain > one.gain ? other : one));
    if (!best.gain) return [...files].map(({ modules }) => modules);
    // Other files may have been joined since.
    const { file, partner, gain } = bestPartner(best.file);
    if (gain >= best.gain) {
      join(file, partner);
      offers.delete(partner);
      offers.set(file, bestPartner(file));
    } else {
      offers.set(file, { file, partner, gain });
    }
  }
}
