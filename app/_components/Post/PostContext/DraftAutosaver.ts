import { retryBackOnline } from 'app/_helpers/auth/retryBackOnline';
import { debounce } from 'app/_helpers/hooks/rateLimit';
import { isServerRejection } from 'app/vantor/hooks/shared/isServerRejection';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';

const SAVE_TIMEOUT = 500;
const UPDATE_TIMEOUT = 3000;

interface DraftServer {
  /** Creates a draft from the current state. Returns its id, or undefined if too little is set. */
  create(): Promise<number | undefined>;
  /**
   * Sends the current state, to a new draft if the old one turns out to be gone. Resolves to false if
   * the author must decide something first.
   */
  update(): Promise<boolean>;
  /** The draft's id. Undefined before its creation, and once it was published or deleted. */
  draftId(): number | undefined;
  /** Whether a save that got no answer may still arrive, after a newer one. */
  mayBeOvertaken(): boolean;
  /** Whether the author has written anything. They may have started over since the last change. */
  isWritten(): boolean;
  /** Says that a save has failed once the editor, which would show it, has closed. */
  reportLoss(): void;
  /** Keeps the text if the editor has closed before its author could decide. */
  keepText(): void;
}

/**
 * Autosaves a draft: one request at a time, paused during publishing, and flushed on unmount.
 * A failed save is retried with the next change, or once the line is back. Changes to a draft that
 * was published or deleted elsewhere start a new one.
 */
export class DraftAutosaver {
  private creation?: Promise<number | undefined>;
  private updating?: Promise<unknown>;
  private isPublishing = false;
  /** There are changes that no request has sent yet. */
  private isDirty = false;
  /** An update was blocked and must be sent after the current request. */
  private isDue = false;
  private hasLeft = false;
  /** The last save has failed, or waits for the author's decision. */
  private isHeldUp = false;
  private cancelRetry = () => {};

  private readonly saveSoon = debounce(() => void this.save(), SAVE_TIMEOUT);
  private readonly updateSoon = debounce(() => void this.update(), UPDATE_TIMEOUT);

  constructor(private readonly server: DraftServer) {}

  /** Marks the draft as changed and schedules a save. */
  changed = (): void => {
    this.hasLeft = false;
    this.isDirty = true;
    this.saveSoon();
  };

  /** Creates the draft unless there is one. Concurrent callers get the same id. */
  create = async (): Promise<number | undefined> => {
    const draftId = this.server.draftId();
    if (draftId) return draftId;
    this.creation ??= this.begin();
    return this.creation;
  };

  save = async (): Promise<void> => {
    // The draft may just be turning into a post.
    if (this.isPublishing) return;
    if (this.server.draftId()) this.updateSoon();
    else if (this.server.isWritten()) await this.create().catch(this.handleFailure);
  };

  /** Once the draft has been published, leave it paused: there is nothing to save any more. */
  setPublishing = (isPublishing: boolean): void => {
    this.isPublishing = isPublishing;
    this.isDue = false;
    this.cancelRetry();
    this.saveSoon.cancel();
    this.updateSoon.cancel();
    if (!isPublishing && this.isDirty) this.saveSoon();
  };

  /** Resolves when the save in flight, if any, has succeeded or failed. */
  settled = (): Promise<unknown> => Promise.allSettled([this.creation, this.updating]);

  /** Saves without delay, after any save in flight. Resolves to whether the server has it all. */
  saveNow = async (): Promise<boolean> => {
    // The save in flight may carry a change that has since been undone.
    if (this.creation || this.updating) this.isDirty = true;
    while (this.creation || this.updating) await this.settled();
    this.saveSoon.cancel();
    this.updateSoon.cancel();
    this.isHeldUp = false;
    if (!this.server.draftId()) await this.save();
    else if (this.isDirty) await this.update();
    return !this.isHeldUp && Boolean(this.server.draftId());
  };

  /**
   * Sends pending changes immediately, or looks once more whether an earlier save has arrived last. Call
   * it when the editor unmounts.
   */
  leave = (): void => {
    this.hasLeft = true;
    this.cancelRetry();
    this.saveSoon.cancel();
    this.updateSoon.cancel();
    if (this.isPublishing) return;
    if (!this.isDirty) {
      const look = async () => {
        if (this.server.mayBeOvertaken() && !(await this.server.update())) this.server.keepText();
      };
      this.settled().then(look).catch(markHandled);
    } else if (this.creation) this.isDue = true;
    else void this.update();
  };

  private readonly handleFailure = (error: unknown): void => {
    this.isHeldUp = true;
    markHandled(error);
    this.cancelRetry();
    if (this.hasLeft) this.server.reportLoss();
    else if (!isServerRejection(error))
      this.cancelRetry = retryBackOnline(() => void this.saveNow());
  };

  private async begin(): Promise<number | undefined> {
    this.isDirty = false;
    try {
      return await this.server.create();
    } catch (error) {
      this.isDirty = true;
      throw error;
    } finally {
      this.creation = undefined;
      this.catchUp();
    }
  }

  private async update(): Promise<void> {
    if (this.updating || this.isPublishing) {
      this.isDue = true;
      return;
    }
    if (!this.server.draftId()) return this.save();
    this.isDirty = false;
    this.updating = this.server.update().then(
      (isSaved) => {
        if (isSaved) return;
        this.isDirty = this.isHeldUp = true;
        if (this.hasLeft) this.server.keepText();
      },
      (error) => {
        this.handleFailure(error);
        this.isDirty = true;
      },
    );
    await this.updating;
    this.updating = undefined;
    this.catchUp();
  }

  private catchUp(): void {
    if (!this.isDue) return;
    this.isDue = false;
    void this.update();
  }
}
