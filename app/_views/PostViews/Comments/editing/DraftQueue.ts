import { retryBackOnline } from 'app/_helpers/auth/retryBackOnline';
import { isEqual } from 'app/_helpers/isEqual';
import { PhraseError } from 'app/_translate/PhraseError';
import type { PostComment } from 'app/vantor/hooks/posts/query/postComments/commentTree';
import { isServerRejection } from 'app/vantor/hooks/shared/isServerRejection';
import { type CommentState, contentOf, hasSameWords } from './commentState';

export interface Draft {
  content: ReturnType<typeof contentOf>;
  /** Null for the top level. If absent, the server keeps the stored parent. */
  parentId?: number | null;
}

/** Throws if the server has a version that the writer hasn't seen. */
export type Check = (newest: PostComment) => void;

export interface DraftRequests {
  /** Resolves to the draft and what it has: an earlier text, if that creation got no answer. */
  create: (draft: Draft) => Promise<{ saved: PostComment; written: Draft }>;
  /** Resolves to the draft as the server has it now, if it still is one. */
  read: (commentId: number) => Promise<PostComment | undefined>;
  /** Resolves to what the server has made of it. */
  save: (commentId: number, draft: Draft) => Promise<CommentState>;
  /**
   * Posts a draft, or an edit of a comment that is already posted. If the draft was posted elsewhere, it
   * only rejects what isn't `isStored`: words that the draft didn't have.
   */
  publish: (
    commentId: number,
    draft: Draft,
    check: Check,
    is: { isEdit: boolean; isStored: boolean },
  ) => Promise<unknown>;
  remove: (commentId: number, check: Check) => Promise<unknown>;
  /** Tells the writer that the draft was posted or deleted elsewhere. */
  reportEnd: () => void;
  /** Tells the writer that what they pressed the button for now includes changes from elsewhere. */
  reportMerge: () => void;
}

/**
 * Rejects a request for a draft that is none any more: it was posted or deleted elsewhere, as on
 * another device. Going on would overwrite what was posted there.
 */
export class EndedElsewhere extends Error {}

/** Rejects a request that would replace what was written elsewhere, before the writer has seen it. */
export class ChangedElsewhere extends PhraseError {
  constructor(readonly newest: PostComment) {
    super('comment_merged');
  }
}

/** The writer has been told of these already. */
export const isFromElsewhere = (error: unknown) =>
  error instanceof EndedElsewhere || error instanceof ChangedElsewhere;

/**
 * The requests for one comment, one at a time: create its draft, save the newest content, then
 * publish or delete it. Nothing is sent after that. If a new comment's draft has ended elsewhere,
 * its text goes on as another draft.
 */
export class DraftQueue {
  private readonly requests: DraftRequests;
  private readonly onSaved: (error?: unknown) => void;
  private readonly isNew: boolean;
  private readonly isEdit: boolean;
  id?: number;
  /** What was saved last. */
  stored?: Draft;
  /** The last version from the server, which edits are made on. */
  base: CommentState = { content: {} };
  /** What was sent and got no answer. It may still arrive, even after later saves. */
  unanswered: CommentState[] = [];
  /** The newest text, until the server has it. */
  private unsaved?: Draft;
  /** The last save has failed: the next change, the line or the publication sends it again. */
  private isWaiting = false;
  private saving?: Promise<void>;
  /** The publication or deletion, unless it has failed. */
  private ending?: Promise<void>;

  /**
   * Takes the comment if the server already has it, as a draft or posted. `onSaved` is called after
   * each save, with its error if it has failed.
   */
  constructor(requests: DraftRequests, onSaved: (error?: unknown) => void, comment?: PostComment) {
    this.requests = requests;
    this.onSaved = onSaved;
    this.isNew = !comment;
    this.isEdit = comment?.draft === false;
    this.id = comment?.id;
    if (comment) this.take(comment);
  }

  /** Whether the server has the draft, or is about to. */
  get exists() {
    return this.id !== undefined || this.saving !== undefined;
  }

  /** Whether the version is new to this device. */
  isNews = (newest: CommentState, known = [this.base, ...this.unanswered]) =>
    !known.some((own) => hasSameWords(own, newest));

  /** From now on, saves replace this version. Whatever wasn't sent yet stays here. */
  take(newest: CommentState) {
    this.base = newest;
    this.stored = { ...this.stored, content: contentOf(newest) };
    this.unsaved = undefined;
  }

  save(draft: Draft) {
    this.unsaved = draft;
    this.isWaiting = false;
    this.sendNext();
  }

  /**
   * Looks whether the draft was continued elsewhere, or a save that got no answer has arrived last. Saves do
   * so themselves, and don't wait for this.
   */
  async refresh() {
    const { id, base } = this;
    const isBusy = () => this.unsaved || this.saving || this.ending;
    if (id === undefined || this.isEdit || isBusy()) return;
    const newest = await this.requests.read(id).catch(() => undefined);
    if (!newest || isBusy() || this.base !== base) return;
    if (this.isNews(newest)) this.onSaved(new ChangedElsewhere(newest));
    else if (this.stored && !hasSameWords(base, newest)) this.save(this.stored);
  }

  /** Once the post has closed, only a save that got no answer is still to be looked after. */
  async leave() {
    if (this.unanswered.length) await this.refresh();
  }

  publish(draft: Draft) {
    const shownId = this.id;
    return this.end(async () => {
      // Publishing carries no parent, so the draft must have the right one first.
      const isFiled = this.stored?.parentId === draft.parentId;
      const id = this.id !== undefined && isFiled ? this.id : await this.store(draft);
      // Its writer first hears that it was posted or deleted elsewhere.
      if (shownId !== undefined && id !== shownId) throw new EndedElsewhere();
      const { isEdit } = this;
      const isStored = !isEdit && isEqual(this.stored, draft);
      await this.requests.publish(id, draft, this.check(), { isEdit, isStored }).catch((error) => {
        if (this.forgetEnded(error)) this.save(this.unsaved ?? draft);
        throw error;
      });
    });
  }

  discard() {
    return this.end(async () => {
      if (this.id !== undefined) await this.requests.remove(this.id, this.check());
    });
  }

  /** Later, what is known now may include what the writer was only just shown. */
  private check(): Check {
    const known = [this.base, ...this.unanswered];
    return (newest) => {
      if (this.isNews(newest, known)) throw new ChangedElsewhere(newest);
    };
  }

  private async store(draft: Draft): Promise<number> {
    if (this.id === undefined) {
      this.unanswered = [...this.unanswered, draft];
      const { saved, written } = await this.requests.create(draft);
      this.unanswered = [];
      this.id = saved.id;
      this.base = saved;
      this.setStored(written);
      if (isEqual(written, draft)) return saved.id;
    }
    const { id } = this;
    try {
      const check = this.check();
      const newest = await this.read(id);
      check(newest);
      this.base = newest;
      this.unanswered = [...this.unanswered, draft];
      this.base = await this.requests.save(id, draft).catch(async (error) => {
        // It may have been posted in between.
        if (isServerRejection(error)) await this.read(id);
        throw error;
      });
      this.unanswered = this.unanswered.filter((sent) => sent !== draft);
    } catch (error) {
      if (!this.forgetEnded(error)) throw error;
      return this.store(draft);
    }
    this.setStored(draft);
    return id;
  }

  private async read(id: number) {
    const newest = await this.requests.read(id);
    if (newest) return newest;
    this.requests.reportEnd();
    throw new EndedElsewhere();
  }

  private setStored(draft: Draft) {
    this.stored = draft;
    if (isEqual(this.unsaved, draft)) this.unsaved = undefined;
  }

  private forgetEnded(error: unknown) {
    const isForgotten = this.isNew && error instanceof EndedElsewhere;
    if (isForgotten) this.id = this.stored = undefined;
    return isForgotten;
  }

  private sendNext() {
    const draft = this.unsaved;
    if (!draft || this.isWaiting || this.saving || this.ending) return;
    if (isEqual(draft, this.stored) && !this.unanswered.length) {
      this.unsaved = undefined;
      return this.onSaved();
    }
    this.run(
      () => this.store(draft),
      (error) => {
        if (!error) return this.onSaved();
        if (this.unsaved === draft || error instanceof ChangedElsewhere) this.waitAfter(error);
      },
    );
  }

  private run(request: () => Promise<unknown>, onEnd: (error?: unknown) => unknown) {
    this.saving = request()
      .then(() => onEnd(), onEnd)
      .then(() => {
        this.saving = undefined;
        this.sendNext();
      });
  }

  private waitAfter(error: unknown) {
    this.isWaiting = true;
    this.onSaved(error);
    if (isServerRejection(error) || isFromElsewhere(error)) return;
    retryBackOnline(() => {
      if (!this.isWaiting) return;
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
