import type { ApolloCache, DocumentNode, OperationVariables } from '@apollo/client';

/** The cursor at which a page starts. Some lists use only the page number. */
export interface Position {
  page: number;
  lastId?: number | null;
}

interface AnyPage {
  cursor: Position & { hasMore: boolean };
}

interface Source<Page> {
  cache: ApolloCache;
  query: DocumentNode;
  /** The query's root field. */
  root: string;
  /** The list field inside it. */
  list: keyof Page;
  keyOf: (row: never) => unknown;
  /** The variables of the page at a position, or else of the first one. */
  variablesAt: (position?: Position) => OperationVariables;
  /** Requests a page and writes it into the cache. */
  fetch: (variables: OperationVariables) => Promise<unknown>;
}

interface Link<Page> {
  /** The first page has none. */
  position?: Position;
  page?: Page;
  stop?: () => void;
}

interface Loaded<Page> {
  pages: readonly Page[];
  /** Whether the latest refetch has left some of them as they were. */
  isStale: boolean;
}

export const positionOf = ({ page, lastId }: Position): Position =>
  lastId === undefined ? { page } : { page, lastId };

const keyAt = ({ page, lastId }: Position) => `${page}/${lastId}`;
const isSame = (one: Position, other: Position) => keyAt(one) === keyAt(other);

/**
 * An external store for the pages of a list after the first. Each page is cached separately, keyed
 * by the previous page's cursor. Loading a page therefore costs the same however long the list is,
 * and a page that arrives after the list has changed matches no cursor and is not shown.
 *
 * A refetch reads only the first page, which may then end at another row. The rows that followed
 * are cached again behind its new cursor, so the list keeps its length. `refresh` reads them again.
 */
export class LaterPages<Page extends AnyPage> {
  private readonly first: Link<Page> = {};
  private links: Link<Page>[] = [];
  private loaded: Loaded<Page> = { pages: [], isStale: false };
  /** Where pages were read since the latest refetch. Without a refetch, all are current. */
  private current?: Set<string>;
  private onScreen = new Set<unknown>();
  private isRefreshing = false;
  private onChange?: () => void;
  private readonly source: Source<Page>;

  constructor(source: Source<Page>) {
    this.source = source;
  }

  /** The cached pages that follow `first`. Returns the same object until something changes. */
  after(first: Page | undefined): Loaded<Page> {
    let last = first;
    let count = 0;
    let position: Position | undefined;
    // Stop if the server repeats a cursor, which would otherwise loop forever.
    while (last?.cursor.hasMore && !(position && isSame(position, last.cursor))) {
      position = positionOf(last.cursor);
      const known = this.links[count]?.position;
      if (!known || !isSame(known, position)) {
        this.cut(count);
        this.links.push(this.open(position));
      }
      last = this.links[count]?.page;
      count += 1;
    }
    this.cut(count);

    const pages = this.links.flatMap(({ page }) => page ?? []);
    const isStale = this.links.some(this.isStale);
    const before = this.loaded;
    const isUnchanged =
      isStale === before.isStale &&
      pages.length === before.pages.length &&
      pages.every((page, at) => page === before.pages[at]);
    if (!isUnchanged) this.loaded = { pages, isStale };
    return this.loaded;
  }

  subscribe = (onChange: () => void) => {
    this.onChange = onChange;
    this.first.page = this.read();
    this.watch(this.first);
    this.links.forEach(this.watch);
    return () => {
      this.onChange = undefined;
      for (const { stop } of [this.first, ...this.links]) stop?.();
    };
  };

  /** To be called whenever the first page is read again. */
  markStale() {
    this.current = new Set();
    this.onChange?.();
  }

  /** Reads the stale pages again that hold the rows on screen, one after the other. */
  async refresh(rowsOnScreen: readonly unknown[]) {
    this.onScreen = new Set(rowsOnScreen.map(this.source.keyOf as (row: unknown) => unknown));
    if (this.isRefreshing) return;
    this.isRefreshing = true;
    for (let position = this.firstStale(); position; position = this.firstStale()) {
      this.current?.add(keyAt(position));
      // After a failure, the page stays as it is until the next refetch.
      await this.source.fetch(this.source.variablesAt(position)).catch(() => {});
      this.onChange?.();
    }
    this.isRefreshing = false;
  }

  private firstStale() {
    if (!this.onChange) return;
    const isOnScreen = ({ page }: Link<Page>) =>
      this.keysIn(page).some((key) => this.onScreen.has(key));
    return this.links.find((link) => this.isStale(link) && isOnScreen(link))?.position;
  }

  private isStale = ({ position, page }: Link<Page>) =>
    Boolean(page && position && this.current && !this.current.has(keyAt(position)));

  private open(position: Position): Link<Page> {
    const link = { position, page: this.read(position) };
    if (this.onChange) this.watch(link);
    return link;
  }

  private read(position?: Position) {
    const { cache, query, variablesAt } = this.source;
    const variables = variablesAt(position);
    return this.pageIn(cache.readQuery({ query, variables, optimistic: true }));
  }

  private watch = (link: Link<Page>) => {
    const { cache, query, variablesAt } = this.source;
    link.stop = cache.watch({
      query,
      variables: variablesAt(link.position),
      optimistic: true,
      immediate: true,
      callback: ({ complete, result }) => {
        const page = complete ? this.pageIn(result) : undefined;
        if (page === link.page) return;
        const before = link.page;
        link.page = page;
        if (page) this.reconnect(link, before, page);
        this.onChange?.();
      },
    });
  };

  /** Makes the rows after a page follow its new version too, if that ends elsewhere. */
  private reconnect(link: Link<Page>, before: Page | undefined, page: Page) {
    if (!before && link.position) this.current?.add(keyAt(link.position));
    if (!page.cursor.hasMore || (before && isSame(before.cursor, page.cursor))) return;
    // Not every refetch is the pager's own.
    if (before && !link.position) this.current = new Set();
    const { cache, query, root, list, variablesAt } = this.source;
    const later = this.links.slice(this.links.indexOf(link) + 1);
    const next = later[0]?.page;
    const last = next ?? (link.position && before);
    const rows =
      last && before ? [...this.pushedOut(before, page, later), ...this.rowsIn(next)] : [];
    const position = positionOf(page.cursor);
    const variables = variablesAt(position);
    // This runs during a broadcast, and nobody watches the new position yet.
    const broadcast = false;
    if (rows.length) {
      const data = { [root]: { ...last, [list]: rows } };
      cache.writeQuery({ query, variables, data, broadcast });
    } else if (this.read(position)) {
      // It dates from an earlier time.
      cache.evict({ id: 'ROOT_QUERY', fieldName: root, args: variables, broadcast });
    }
  }

  /** The rows that a page's new version has no room for: those after the last row still known. */
  private pushedOut(before: Page, page: Page, later: readonly Link<Page>[]) {
    const keys = this.keysIn(before);
    const laterKeys = new Set(later.flatMap((link) => this.keysIn(link.page)));
    const end = this.keysIn(page).findLast((key) => keys.includes(key) || laterKeys.has(key));
    if (end !== undefined && !keys.includes(end)) return [];
    return this.rowsIn(before).slice(keys.indexOf(end) + 1);
  }

  private rowsIn = (page: Page | undefined) => (page?.[this.source.list] ?? []) as readonly never[];

  private keysIn = (page: Page | undefined) => this.rowsIn(page).map(this.source.keyOf);

  private pageIn(data: unknown) {
    return (data as Record<string, Page> | null)?.[this.source.root];
  }

  private cut(count: number) {
    for (const { stop } of this.links.splice(count)) stop?.();
  }
}
