import {
  type CommentChange,
  type CommentPage,
  cursorPast,
  cursorTo,
  EMPTY_TREE,
  gapBefore,
  getLastId,
  openParentIds,
  type PostComment,
  withComment,
  withPage,
} from './commentTree';

/** Requests the page before the comment `lastId`, or the newest one for 0. */
export type FetchPage = (request: {
  parentCommentId?: number;
  lastId: number;
  pageSize?: number;
}) => Promise<Omit<CommentPage, 'parentId'>>;

const isOne = (id: number) => (comment: PostComment) => comment.id === id;

interface Snapshot {
  tree: typeof EMPTY_TREE;
  /** Whether the first page has neither arrived nor failed. */
  loading: boolean;
  /** Why the newest page could not be fetched. */
  error?: unknown;
}

/** Holds one post's comment tree, and merges pages, responses and events in whatever order. */
export class CommentThreadStore {
  private snapshot: Snapshot = { tree: EMPTY_TREE, loading: true };
  private readonly listeners = new Set<() => void>();
  /** For each running load, the changes merged since it started. */
  private readonly loads = new Set<CommentChange[]>();
  private readonly fetchPage: FetchPage;
  private isDraftExpected = true;
  /** The latest translation, including comments that aren't loaded yet. */
  private translations = new Map<number, PostComment>();
  /** The content that each translated body has replaced, by comment id. */
  private readonly originals = new Map<number, { body: string; content: PostComment['content'] }>();

  constructor(fetchPage: FetchPage) {
    this.fetchPage = fetchPage;
  }

  /** Whether a comment in it is still being saved. Whoever saves comments replaces this. */
  isSaving = () => false;

  isShown = () => this.listeners.size > 0;

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  getSnapshot = () => this.snapshot;

  getComment = (id: number) => this.snapshot.tree.entries.get(id)?.comment;

  addUpdateComment = ({ comment }: { comment: CommentChange }) => {
    for (const later of this.loads) later.push(comment);
    this.update({ tree: withComment(this.snapshot.tree, comment) });
  };

  /** Shows these texts instead of the originals, also on pages that are loaded later. */
  showTranslations = (comments: PostComment[]) => {
    this.translations = new Map(comments.map((comment) => [comment.id, comment]));
    for (const { id } of comments) this.translate(id);
  };

  /** Undoes a comment's translation, so that an edit doesn't publish it. */
  showOriginal = (id: number) => {
    const comment = this.getComment(id);
    const original = comment && this.getOriginal(comment);
    this.originals.delete(id);
    if (original !== comment)
      this.addUpdateComment({ comment: { id, content: original?.content } });
  };

  /** From now on, a draft in a page is the one being typed here. It stays in its own box. */
  ignoreDrafts = () => {
    this.isDraftExpected = false;
  };

  /** The comment as it was written. */
  getOriginal = (comment: PostComment): PostComment => {
    const original = this.originals.get(comment.id);
    // With any other body, an edit or a refetch has replaced the translation since.
    const isTranslated = original?.body === comment.content.body;
    return isTranslated ? { ...comment, content: original.content } : comment;
  };

  /**
   * Asks the server for a comment as it is now, and shows that in the thread, unless it is a draft: those
   * are newer in their forms. Resolves to nothing if the member's draft has been deleted.
   */
  fetchComment = async (id: number, parentId?: number | null) => {
    const known = this.getComment(id);
    const draft = known?.draft === false ? undefined : (await this.fetchDrafts()).find(isOne(id));
    if (draft) return draft;
    const comment = await this.findPublished(id, known?.parentId ?? parentId ?? 0);
    if (comment || known) this.addUpdateComment({ comment: comment ?? { id, deleted: true } });
    return comment;
  };

  /** The drafts that the server has of the member's comments, without adding them to the thread. */
  fetchDrafts = async () => {
    // They are in the first page, whatever its size and their parent.
    const { comments } = await this.fetchPage({ lastId: 0, pageSize: 1 });
    return comments.filter(({ draft, deleted }) => draft && !deleted);
  };

  /** Looks from where the comment stands in the thread, which may be many pages back. */
  private async findPublished(id: number, parentId: number) {
    const known = this.getComment(id);
    for (let lastId = known ? cursorTo(this.snapshot.tree, known) : 0; ; ) {
      const page = await this.fetchPage({ parentCommentId: parentId || undefined, lastId });
      const found = page.comments.find(isOne(id));
      const next = known && !found && cursorPast({ ...page, parentId }, known);
      if (!next) return found;
      lastId = next;
    }
  }

  /** Loads the next older page under a parent; 0 is the top level. */
  fetchMore = ({ parentCommentId }: { parentCommentId: number }) =>
    this.load(async () => {
      const lastId = getLastId(this.snapshot.tree, parentCommentId);
      const page = await this.fetchPage({ parentCommentId, lastId });
      return { ...page, parentId: parentCommentId };
    });

  /** Loads the newest comments, also under each comment whose replies are open. Never rejects. */
  refetch = async () => {
    const parentIds = [0, ...openParentIds(this.snapshot.tree)];
    try {
      await Promise.all(parentIds.map((parentId) => this.load(() => this.fetchNewest(parentId))));
      this.update({ loading: false, error: undefined });
    } catch (error) {
      this.update({ loading: false, error });
    }
  };

  private translate(id: number) {
    this.showOriginal(id);
    const [known, translation] = [this.getComment(id), this.translations.get(id)];
    if (!known || !translation || known.draft || known.deleted) return;
    if (known.editedTimestamp !== translation.editedTimestamp) return;
    this.originals.set(id, { body: translation.content.body, content: known.content });
    this.addUpdateComment({ comment: { id, content: translation.content } });
  }

  /** The newest page, extended back to the loaded comments if more than a page was missed. */
  private async fetchNewest(parentId: number): Promise<CommentPage> {
    const { tree } = this.snapshot;
    let page = {
      ...(await this.fetchPage({ parentCommentId: parentId || undefined, lastId: 0 })),
      parentId,
    };
    for (let lastId = gapBefore(tree, page); lastId; ) {
      const older = { ...(await this.fetchPage({ parentCommentId: parentId, lastId })), parentId };
      page = { ...older, comments: [...older.comments, ...page.comments] };
      lastId = gapBefore(tree, older);
    }
    return page;
  }

  private async load(request: () => Promise<CommentPage>) {
    const later: CommentChange[] = [];
    this.loads.add(later);
    try {
      const page = await request();
      const comments = page.comments.filter(({ draft }) => !draft || this.isDraftExpected);
      if (page.parentId === 0) this.ignoreDrafts();
      const added = comments.filter(({ id }) => !this.getComment(id));
      this.update({
        tree: withPage(this.snapshot.tree, { ...page, comments }, later),
        loading: false,
      });
      for (const { id } of added) this.translate(id);
    } finally {
      this.loads.delete(later);
    }
  }

  private update(changes: Partial<Snapshot>) {
    this.snapshot = { ...this.snapshot, ...changes };
    for (const listener of this.listeners) listener();
  }
}
