import { isEqual } from 'app/_helpers/isEqual';
import type { CommentContent } from 'app/vantor/hooks/posts/mutations/commentMutations';
import { isServerRejection } from 'app/vantor/hooks/shared/isServerRejection';
import { onceBackOnline } from 'lib/backOnline';

export interface Draft {
  content: CommentContent;
  /** Null for the top level. If absent, the server keeps the stored parent. */
  parentId?: number | null;
}

export interface DraftRequests {
  /** Resolves to the new draft's id. */
  create: (draft: Draft) => Promise<number>;
  save: (commentId: number, draft: Draft) => Promise<unknown>;
  publish: (commentId: number, content: CommentContent) => Promise<unknown>;
  remove: (commentId: number) => Promise<unknown>;
}

/** The queue that saved last, by comment. A post that is opened again has new queues. */
const lastWriters = new Map<number, DraftQueue>();

/**
 * The requests for one comment, one at a time: create its draft, save the newest content, then
 * publish or delete it. Nothing is sent after that.
 */
export class DraftQueue {
  private readonly requests: DraftRequests;
  private id?: number;
  private stored?: Draft;
  private unsent?: Draft;
  /** The last save has failed: the next change, the line or the publication sends it again. */
  private isWaiting = false;
  private saving?: Promise<void>;
  /** The publication or deletion, unless it has failed. */
  private ending?: Promise<void>;

  /** Takes an id for a comment that the server already has. */
  constructor(requests: DraftRequests, id?: number) {
    this.requests = requests;
    this.id = id;
  }

  /** Whether the server has the draft, or is about to. */
  get exists() {
    return this.id !== undefined || this.saving !== undefined;
  }

  save(draft: Draft) {
    this.unsent = draft;
    this.isWaiting = false;
    this.sendNext();
  }

  publish(draft: Draft) {
    return this.end(async () => {
      // Publishing carries no parent, so the draft must have the right one first.
      const isFiled = this.stored?.parentId === draft.parentId;
      const id = this.id !== undefined && isFiled ? this.id : await this.store(draft);
      await this.requests.publish(id, draft.content);
    });
  }

  discard() {
    return this.end(async () => {
      if (this.id !== undefined) await this.requests.remove(this.id);
    });
  }

  private async store(draft: Draft) {
    if (this.id === undefined) this.id = await this.requests.create(draft);
    else {
      lastWriters.set(this.id, this);
      await this.requests.save(this.id, draft);
    }
    this.stored = draft;
    return this.id;
  }

  private sendNext() {
    const draft = this.unsent;
    if (!draft || this.isWaiting || this.saving || this.ending || isEqual(draft, this.stored))
      return;
    this.unsent = undefined;
    this.saving = this.store(draft)
      .then(
        () => {},
        (error) => this.unsent ?? this.waitWith(draft, error),
      )
      .then(() => {
        this.saving = undefined;
        this.sendNext();
      });
  }

  private waitWith(draft: Draft, error: unknown) {
    this.unsent = draft;
    this.isWaiting = true;
    if (isServerRejection(error)) return;
    onceBackOnline(() => {
      const isSuperseded = this.id !== undefined && lastWriters.get(this.id) !== this;
      if (!this.isWaiting || isSuperseded) return;
      this.isWaiting = false;
      this.sendNext();
    });
  }

  /** A second call joins the first. */
  private end(request: () => Promise<void>) {
    this.ending ??= Promise.resolve(this.saving)
      .then(request)
      .catch((error) => {
        this.ending = undefined;
        this.sendNext();
        throw error;
      });
    return this.ending;
  }
}
