import type { commentDetailsFieldsFragment } from 'app/vantor/gql/generated/operations';

export type PostComment = commentDetailsFieldsFragment;

/** A whole comment, or some of its fields, as in the response to a like. */
export type CommentChange = Pick<PostComment, 'id'> & Partial<PostComment>;

/** A comment with its loaded replies. It keeps its identity until it or a descendant changes. */
export interface CommentNode extends PostComment {
  /** Oldest first. Absent while none is loaded. */
  comments?: CommentNode[];
  /** Whether the server has older replies. Absent until a page of replies was fetched. */
  hasMore?: boolean;
}

export interface CommentPage {
  /** 0 for the top level. */
  parentId: number;
  comments: PostComment[];
  hasMore: boolean;
}

type Position = Pick<PostComment, 'id' | 'createdTimestamp'>;

/** The stretch of one parent's comments that pages have covered. Live comments don't extend it. */
interface PagedRange {
  oldest?: Position;
  newest?: Position;
  hasMore: boolean;
}

interface Entry {
  comment: PostComment;
  /** Its parent, or 0 if that wasn't loaded when the comment arrived. */
  shownUnder: number;
}

export interface CommentTree {
  entries: ReadonlyMap<number, Entry>;
  /** By parent id. */
  ranges: ReadonlyMap<number, PagedRange>;
  /** The top-level comments, oldest first. */
  comments: CommentNode[];
}

export const EMPTY_TREE: CommentTree = { entries: new Map(), ranges: new Map(), comments: [] };

/** Ties are broken by id, so that every client shows the same order. */
const oldestFirst = (a: Position, b: Position) =>
  a.createdTimestamp - b.createdTimestamp || a.id - b.id;

const isWhole = (change: CommentChange): change is PostComment => 'createdTimestamp' in change;

/** Deleting and publishing are final, and an edit is never replaced by an earlier version. */
function isOutdated(known: PostComment, change: CommentChange) {
  if (known.deleted) return !change.deleted;
  if (change.deleted || !isWhole(change)) return false;
  if (change.draft && !known.draft) return true;
  return (change.editedTimestamp ?? 0) < (known.editedTimestamp ?? 0);
}

/** Takes only the fields that the change carries. Returns `known` itself if nothing differs. */
function merged(known: PostComment, change: CommentChange): PostComment {
  if (isOutdated(known, change)) return known;
  const comment = { ...known, ...change };
  return JSON.stringify(comment) === JSON.stringify(known) ? known : comment;
}

/** Merges known comments and places new ones. A reply may precede its parent in the batch. */
function organizeComments(tree: CommentTree, changes: CommentChange[]) {
  const entries = new Map(tree.entries);
  const unplaced = new Set<Entry>();
  for (const change of changes) {
    const known = entries.get(change.id);
    if (known) {
      const entry = { ...known, comment: merged(known.comment, change) };
      entries.set(change.id, entry);
      // A draft may have been moved to another parent before it was published.
      const isPublishedNow = known.comment.draft && !entry.comment.draft;
      if (unplaced.delete(known) || isPublishedNow) unplaced.add(entry);
    } else if (isWhole(change)) {
      const entry = { comment: change, shownUnder: 0 };
      entries.set(change.id, entry);
      unplaced.add(entry);
    }
  }
  for (const entry of unplaced) {
    const { parentId } = entry.comment;
    entry.shownUnder = entries.has(parentId) ? parentId : 0;
    if (entry.shownUnder !== parentId) {
      console.warn('This comment had a parent, but was not returned in the list of comments.');
    }
  }
  return entries;
}

const nodesIn = (nodes: CommentNode[] = []): CommentNode[] =>
  nodes.flatMap((node) => [node, ...nodesIn(node.comments)]);

/** Nests the entries, reusing every node and list of `previous` that is unchanged. */
function nested(
  previous: CommentTree,
  { entries, ranges }: Omit<CommentTree, 'comments'>,
): CommentTree {
  const oldNodes = new Map(nodesIn(previous.comments).map((node) => [node.id, node]));
  const children = new Map<number, PostComment[]>();
  for (const { comment, shownUnder } of entries.values()) {
    // A discarded draft keeps its entry, so that a late response can't bring it back.
    if (comment.draft && comment.deleted) continue;
    if (!children.get(shownUnder)?.push(comment)) children.set(shownUnder, [comment]);
  }

  function listUnder(parentId: number, oldList?: CommentNode[]) {
    const list = children.get(parentId)?.sort(oldestFirst).map(nodeOf);
    const isSame =
      list?.length === oldList?.length && list?.every((node, index) => node === oldList?.[index]);
    return isSame ? oldList : list;
  }

  function nodeOf(comment: PostComment): CommentNode {
    const old = oldNodes.get(comment.id);
    const comments = listUnder(comment.id, old?.comments);
    const hasMore = ranges.get(comment.id)?.hasMore;
    const isSame = previous.entries.get(comment.id)?.comment === comment;
    if (old && isSame && old.comments === comments && old.hasMore === hasMore) return old;
    return { ...comment, comments, hasMore };
  }

  return { entries, ranges, comments: listUnder(0, previous.comments) ?? [] };
}

/** Merges a mutation's response or a live event. */
export function withComment(tree: CommentTree, change: CommentChange): CommentTree {
  const known = tree.entries.get(change.id)?.comment;
  // An edit or deletion of a comment that isn't loaded shows when its page is.
  if (!known && (change.deleted || change.editedTimestamp)) return tree;

  const isNewlyPublished = change.draft === false && (!known || known.draft);
  const parent = tree.entries.get(change.parentId ?? 0)?.comment;
  const counted =
    isNewlyPublished && parent
      ? [{ id: parent.id, subCommentCount: parent.subCommentCount + 1 }]
      : [];
  const entries = organizeComments(tree, [change, ...counted]);
  return nested(tree, { entries, ranges: tree.ranges });
}

const publishedIn = ({ comments }: CommentPage) =>
  comments.filter(({ draft }) => !draft).sort(oldestFirst);

function extended(range: PagedRange | undefined, page: CommentPage): PagedRange {
  const published = publishedIn(page);
  const [oldest, newest] = [published[0], published.at(-1)];
  if (!range?.oldest || !range.newest) return { oldest, newest, hasMore: page.hasMore };
  const isOlder = !!oldest && oldestFirst(oldest, range.oldest) < 0;
  return {
    oldest: isOlder ? oldest : range.oldest,
    newest: newest && oldestFirst(newest, range.newest) > 0 ? newest : range.newest,
    hasMore: page.hasMore && (isOlder || range.hasMore),
  };
}

/** Merges a page. `later` are the changes merged since it was requested: they win over the page. */
export function withPage(
  tree: CommentTree,
  page: CommentPage,
  later: CommentChange[] = [],
): CommentTree {
  const ids = new Set(page.comments.map(({ id }) => id));
  const changes = [...page.comments, ...later.filter(({ id }) => ids.has(id))];
  const entries = organizeComments(tree, changes);
  // Replies are never removed, so a lower count is an older one.
  for (const id of ids) {
    const [entry, count] = [entries.get(id), tree.entries.get(id)?.comment.subCommentCount ?? 0];
    if (entry && entry.comment.subCommentCount < count) {
      entry.comment = { ...entry.comment, subCommentCount: count };
    }
  }
  const range = extended(tree.ranges.get(page.parentId), page);
  return nested(tree, { entries, ranges: new Map(tree.ranges).set(page.parentId, range) });
}

/** The cursor for the next older page under a parent; 0 requests the newest page. */
export const getLastId = (tree: CommentTree, parentCommentId: number) =>
  tree.ranges.get(parentCommentId)?.oldest?.id ?? 0;

/** The cursor for the page that begins with a comment: its next newer neighbour. */
export function cursorTo({ entries }: CommentTree, known: PostComment) {
  if (known.draft) return 0;
  const newer = [...entries.values()]
    .map(({ comment }) => comment)
    .filter(({ draft, parentId }) => !draft && parentId === known.parentId)
    .filter((comment) => oldestFirst(comment, known) > 0);
  return newer.sort(oldestFirst)[0]?.id ?? 0;
}

/** The cursor for the next older page, if a comment that this one lacks can be in it. */
export function cursorPast(page: CommentPage, known: PostComment) {
  const [oldest] = publishedIn(page);
  return page.hasMore && oldest && oldestFirst(oldest, known) > 0 ? oldest.id : undefined;
}

/** If a refetched page doesn't reach back to the loaded ones, the cursor for the page between. */
export function gapBefore(tree: CommentTree, page: CommentPage): number | undefined {
  const newestLoaded = tree.ranges.get(page.parentId)?.newest;
  const [oldest] = publishedIn(page);
  const hasGap = page.hasMore && newestLoaded && oldest && oldestFirst(oldest, newestLoaded) > 0;
  return hasGap ? oldest.id : undefined;
}

/** The comments whose replies are on screen. */
export const openParentIds = (tree: CommentTree) =>
  nodesIn(tree.comments).flatMap(({ id, comments }) =>
    comments?.some(({ draft }) => !draft) ? id : [],
  );

/** The member's stored draft, until it is published or discarded. */
export const draftIn = (tree: CommentTree) =>
  [...tree.entries.values()].find(({ comment }) => comment.draft && !comment.deleted)?.comment;
