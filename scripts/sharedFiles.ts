/** What the packing has to know of a module. */
export interface ModuleNode {
  /** Length of its code. */
  size: number;
  imports: readonly string[];
  lazyImports: readonly string[];
}

type Graph = ReadonlyMap<string, ModuleNode>;

interface Options {
  /** Has loaded before anything that is packed here. */
  loaded: ReadonlySet<string>;
  /** The frame's own lazy-loaded code, which every screen has loaded. */
  frame: ReadonlySet<string>;
  /** Lazy-loaded modules that are opened most, so that their requests and bytes count for more. */
  daily: ReadonlySet<string>;
  /** Modules that list what opens only on a press: dialogs, settings forms. */
  onDemand: ReadonlySet<string>;
}

/** Compressed bytes that a slow line carries in the time that one more request takes. */
const REQUEST = 16_000;
/** The most bytes that a screen may load in vain for one request less. */
const DETOUR = 6000;
/** How many of the other screens a daily one outweighs. */
const DAILY = 8;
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
function usersByModule(graph: Graph, { loaded, frame, onDemand }: Options) {
  const always = new Set([...loaded, ...frame]);
  const withImports = (id: string) => reachable([id], (each) => graph.get(each)?.imports ?? []);
  /** What each lazy-loaded module imports, and where it is opened from. */
  const lazy = new Map([['', { needs: always, present: always, openers: new Set<string>() }]]);
  for (const [opener, { needs }] of lazy) {
    for (const id of needs) {
      if (onDemand.has(id)) continue;
      for (const opened of graph.get(id)?.lazyImports ?? []) {
        if (always.has(opened)) continue;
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
    const [first = always, ...others] = [...openers].map((id) => lazy.get(id)?.present ?? always);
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
      if (always.has(id)) continue;
      const known = users.get(id) ?? new Set();
      users.set(id, known);
      if (!before.has(id)) known.add(user);
    }
  }
  return users;
}

/** One file for each set of users, so that nobody loads anything in vain; the frame's is first. */
function exactFiles(graph: Graph, options: Options) {
  const users = usersByModule(graph, options);
  const everybody = new Set([...users.values()].flatMap((some) => [...some]));
  const newFile = (some: Set<string>): File => ({
    modules: [],
    size: 0,
    users: new Set(some),
    imports: new Set(),
    loads: new Set(),
  });
  const frameFile = newFile(everybody);
  const byUsers = new Map<string, File>();
  const fileOf = new Map<string, File>();
  const put = (id: string, file: File) => {
    fileOf.set(id, file);
    file.modules.push(id);
    file.size += (graph.get(id)?.size ?? 0) * COMPRESSION;
  };
  for (const id of options.frame) if (!options.loaded.has(id)) put(id, frameFile);
  for (const [id, some] of users) {
    const key = [...some].join();
    const file = byUsers.get(key) ?? newFile(some);
    byUsers.set(key, file);
    put(id, file);
  }
  for (const [id, file] of fileOf) {
    for (const other of graph.get(id)?.imports ?? []) {
      const imported = fileOf.get(other);
      if (imported && imported !== file) file.imports.add(imported);
    }
  }
  return new Set([frameFile, ...byUsers.values()]);
}

/**
 * Packs what screens load lazily into few files, and returns the modules of each; the frame's file
 * is first. Files are joined as long as the requests saved outweigh what some screens then load in
 * vain.
 */
export function sharedFiles(graph: Graph, options: Options) {
  const files = exactFiles(graph, options);
  const weightOf = (user: string) => (options.daily.has(user) ? DAILY : 1);
  const updateLoads = () => {
    for (const file of files) file.loads = reachable([file], ({ imports }) => imports);
  };
  updateLoads();

  /** What the users of `other` would load in vain with `file`; infinite if it is too much for one. */
  function detour(file: File, other: File) {
    let sum = 0;
    for (const user of other.users) {
      if (file.users.has(user)) continue;
      let bytes = 0;
      for (const each of file.loads)
        if (each !== other && !each.users.has(user)) bytes += each.size;
      if (bytes > DETOUR) return Number.POSITIVE_INFINITY;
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

  const [frameFile] = files;
  const offers = new Map([...files].map((file) => [file, bestPartner(file)]));
  for (;;) {
    const best = [...offers.values()].reduce((one, other) => (other.gain > one.gain ? other : one));
    if (!best.gain) return [...files].map(({ modules }) => modules);
    // Other files may have been joined since.
    const { file, partner, gain } = bestPartner(best.file);
    if (gain >= best.gain) {
      const [kept, joined] = partner === frameFile ? [partner, file] : [file, partner];
      join(kept, joined);
      offers.delete(joined);
      offers.set(kept, bestPartner(kept));
    } else {
      offers.set(file, { file, partner, gain });
    }
  }
}
