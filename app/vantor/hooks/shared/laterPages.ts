import type { ApolloCache, DocumentNode, OperationVariables } from '@apollo/client';

/** The cursor at which a page starts. Some lists use only the page number. */
export interface Position {
  page: number;
  lastId?: number | null;
}

interface AnyPage {
  cursor: Position & { hasMore: boolean };
}

interface Source {
  cache: ApolloCache;
  query: DocumentNode;
  /** The query's root field. */
  root: string;
  variablesAt: (position: Position) => OperationVariables;
}

interface Link<Page> {
  position: Position;
  page?: Page;
  stop?: () => void;
}

export const positionOf = ({ page, lastId }: Position): Position =>
  lastId === undefined ? { page } : { page, lastId };

const isSame = (one: Position, other: Position) =>
  one.page === other.page && one.lastId === other.lastId;

/**
 * An external store for the pages of a list after the first. Each page is cached separately, keyed
 * by the previous page's cursor. Loading a page therefore costs the same however long the list is,
 * and a page that arrives after the list has changed matches no cursor and is not shown.
 */
export class LaterPages<Page extends AnyPage> {
  private links: Link<Page>[] = [];
  private pages: readonly Page[] = [];
  private onChange?: () => void;
  private readonly source: Source;

  constructor(source: Source) {
    this.source = source;
  }

  /** The cached pages that follow `first`. Returns the same array until something changes. */
  after(first: Page | undefined): readonly Page[] {
    let last = first;
    let count = 0;
    let position: Position | undefined;
    // Stop if the server repeats a cursor, which would otherwise loop forever.
    while (last?.cursor.hasMore && !(position && isSame(position, last.cursor))) {
      position = positionOf(last.cursor);
      const known = this.links[count];
      if (!known || !isSame(known.position, position)) {
        this.cut(count);
        this.links.push(this.open(position));
      }
      last = this.links[count]?.page;
      count += 1;
    }
    this.cut(count);

    const pages = this.links.flatMap(({ page }) => page ?? []);
    const isUnchanged =
      pages.length === this.pages.length && pages.every((page, at) => page === this.pages[at]);
    if (!isUnchanged) this.pages = pages;
    return this.pages;
  }

  subscribe = (onChange: () => void) => {
    this.onChange = onChange;
    this.links.forEach(this.watch);
    return () => {
      this.onChange = undefined;
      for (const { stop } of this.links) stop?.();
    };
  };

  get positions() {
    return this.links.map(({ position }) => position);
  }

  /** Evicts the pages at these positions, which are stale once the first page is refetched. */
  forget(positions: Position[]) {
    const { root, variablesAt } = this.source;
    this.source.cache.batch({
      update: (cache) => {
        for (const position of positions) {
          cache.evict({ id: 'ROOT_QUERY', fieldName: root, args: variablesAt(position) });
        }
      },
    });
  }

  private open(position: Position): Link<Page> {
    const { cache, query, variablesAt } = this.source;
    const data = cache.readQuery({ query, variables: variablesAt(position), optimistic: true });
    const link = { position, page: this.pageIn(data) };
    if (this.onChange) this.watch(link);
    return link;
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
        link.page = page;
        this.onChange?.();
      },
    });
  };

  private pageIn(data: unknown) {
    return (data as Record<string, Page> | null)?.[this.source.root];
  }

  private cut(count: number) {
    for (const { stop } of this.links.splice(count)) stop?.();
  }
}
