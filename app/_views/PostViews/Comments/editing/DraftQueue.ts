import { retryBackOnline } from 'app/_helpers/auth/retryBackOnline';
import { isEqual } from 'app/_helpers/isEqual';
import { isServerRejection } from 'app/vantor/hooks/shared/isServerRejection';
import type { contentOf } from './commentState';

type Content = ReturnType<typeof contentOf>;

export interface Draft {
  content: Content;
  /** Null for the top level. If absent, the server keeps the stored parent. */
  parentId?: number | null;
}

export interface DraftRequests {
  /** Resolves to the draft's id and what it has: an earlier text, if that creation got no answer. */
  create: (draft: Draft) => Promise<{ id: number; written: Draft }>;
  save: (commentId: number, draft: Draft) => Promise<unknown>;
  /** Posts a draft, or an edit of a comment that is already posted. */
  publish: (commentId: number, content: Content, isEdit: boolean) => Promise<unknown>;
  remove: (commentId: number) => Promise<unknown>;
}

/** The queue that saved last, by comment. A post that is opened again has new queues. */
const lastWriters = new Map<number, DraftQueue>();

/**
 * Rejects a request for a draft that is none any more: it was posted or deleted elsewhere, as on
 * another device. Going on would overwrite what was posted there.
 */
export class EndedElsewhere extends Error {}

/**
 * The requests for one comment, one at a time: create its draft, save the newest content, then
 * publish or delete it. Nothing is sent after that. If a new comment's draft has ended elsewhere,
 * its text goes on as another draft.
 */
export class DraftQueue {
  private readonly requests: DraftRequests;
  private readonly isNew: boolean;
  private readonly isEdit: boolean;
  private id?: number;
  /** What was saved last. */
  stored?: Draft;
  private unsent?: Draft;
  /** The last save has failed: the next change, the line or the publication sends it again. */
  private isWaiting = false;
  private saving?: Promise<void>;
  /** The publication or deletion, unless it has failed. */
  private ending?: Promise<void>;

  /** Takes the comment if the server already has it, as a draft or posted. */
  constructor(requests: DraftRequests, known?: { id: number; draft: boolean }) {
    this.requests = requests;
    this.id = known?.id;
    this.isNew = !known;
    this.isEdit = known?.draft === false;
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
      await this.requests.publish(id, draft.content, this.isEdit).catch((error) => {
        if (this.forgetEnded(error)) this.save(this.unsent ?? draft);
        throw error;
      });
    });
  }

  discard() {
    return this.end(async () => {
      if (this.id !== undefined) await this.requests.remove(this.id);
    });
  }

  private async store(draft: Draft): Promise<number> {
    if (this.id === undefined) {
      const { id, written } = await this.requests.create(draft);
      this.id = id;
      this.stored = written;
      if (isEqual(written, draft)) return id;
    }
    const { id } = this;
    lastWriters.set(id, this);
    try {
      await this.requests.save(id, draft);
    } catch (error) {
      if (!this.forgetEnded(error)) throw error;
      return this.store(draft);
    }
    this.stored = draft;
    return id;
  }

  private forgetEnded(error: unknown) {
    const isForgotten = this.isNew && error instanceof EndedElsewhere;
    if (isForgotten) this.id = this.stored = undefined;
    return isForgotten;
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
    if (isServerRejection(error) || error instanceof EndedElsewhere) return;
    retryBackOnline(() => {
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
