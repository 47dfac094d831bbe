import { debounce } from 'app/_helpers/hooks/rateLimit';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';

const SAVE_TIMEOUT = 500;
const UPDATE_TIMEOUT = 3000;

interface DraftServer {
  /** Creates a draft from the current state. Returns its id, or undefined if too little is set. */
  create(): Promise<number | undefined>;
  /** Sends the current state. */
  update(): Promise<unknown>;
  /** Whether there is a draft to update: neither published nor deleted. */
  hasDraft(): boolean;
  /** The post's id, even if it has since been published or deleted. */
  postId(): number | null | undefined;
}

/**
 * Autosaves a draft: one request at a time, paused during publishing, and flushed on unmount.
 * A failed save is retried with the next change.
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
  private hasFailed = false;

  private readonly saveSoon = debounce(() => void this.save(), SAVE_TIMEOUT);
  private readonly updateSoon = debounce(() => void this.update(), UPDATE_TIMEOUT);

  constructor(private readonly server: DraftServer) {}

  /** Marks the draft as changed and schedules a save. */
  changed = (): void => {
    this.hasLeft = false;
    this.isDirty = true;
    this.saveSoon();
  };

  /** Creates the draft at most once. Concurrent and later callers get the same id. */
  create = async (): Promise<number | undefined> => {
    const postId = this.server.postId();
    if (postId) return postId;
    this.creation ??= this.begin();
    return this.creation;
  };

  save = async (): Promise<void> => {
    if (this.server.postId()) {
      this.updateSoon();
      return;
    }
    await this.create().catch(this.handleFailure);
  };

  setPublishing = (isPublishing: boolean): void => {
    this.isPublishing = isPublishing;
    this.isDue = false;
    this.saveSoon.cancel();
    this.updateSoon.cancel();
    // After a successful publish there is no draft any more, so this sends nothing.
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
    this.hasFailed = false;
    if (!this.server.postId()) await this.save();
    else if (this.isDirty) await this.update();
    return !this.hasFailed && Boolean(this.server.postId());
  };

  /** Sends pending changes immediately. Call it when the editor unmounts. */
  leave = (): void => {
    this.hasLeft = true;
    this.saveSoon.cancel();
    this.updateSoon.cancel();
    if (!this.isDirty || this.isPublishing) return;
    if (this.creation) this.isDue = true;
    else if (this.server.postId()) void this.update();
    else void this.save();
  };

  /** An open editor shows the failure itself. Once it has closed, the toast has to. */
  private readonly handleFailure = (error: unknown): void => {
    this.hasFailed = true;
    if (!this.hasLeft) markHandled(error);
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
    if (!this.server.hasDraft()) return;
    this.isDirty = false;
    this.updating = this.server.update().catch((error) => {
      this.handleFailure(error);
      this.isDirty = true;
    });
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
