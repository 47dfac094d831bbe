import { debounce } from 'app/_helpers/hooks/rateLimit';

const SAVE_TIMEOUT = 500;
const UPDATE_TIMEOUT = 3000;

interface DraftServer {
  /** Begins a draft with what is written so far; gives its id, or nothing while that is too little. */
  create(): Promise<number | undefined>;
  /** Sends what is written now. */
  update(): Promise<unknown>;
  /** There is a draft to update: it is neither published nor thrown away. */
  hasDraft(): boolean;
  /** The id that the post has got, whatever has become of it since. */
  postId(): number | null | undefined;
}

/**
 * Keeps the draft on the server up with what is being written: one request at a time, none while the
 * post is being published, and no word left behind. What fails is sent again with the next change.
 */
export class DraftKeeper {
  private creation?: Promise<number | undefined>;
  private isUpdating = false;
  private isPublishing = false;
  /** Something is written that no request has taken along. */
  private isBehind = false;
  /** An update fell due at a moment when it could not be sent. */
  private isDue = false;

  private readonly saveSoon = debounce(() => void this.save(), SAVE_TIMEOUT);
  private readonly updateSoon = debounce(() => void this.update(), UPDATE_TIMEOUT);

  constructor(private readonly server: DraftServer) {}

  /** Something was written that the draft does not hold. */
  changed = (): void => {
    this.isBehind = true;
    this.saveSoon();
  };

  /** Begins the draft, once for all who ask. A publisher may not have heard yet that it is there. */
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
    // The mutation's own state tells the writer of a failure.
    await this.create().catch(() => {});
  };

  setPublishing = (isPublishing: boolean): void => {
    this.isPublishing = isPublishing;
    this.isDue = false;
    this.saveSoon.cancel();
    this.updateSoon.cancel();
    // After a publication that succeeded there is no draft any more, and nothing is sent.
    if (!isPublishing && this.isBehind) this.saveSoon();
  };

  /** The writer goes away: what still waits is sent at once. */
  leave = (): void => {
    this.saveSoon.cancel();
    this.updateSoon.cancel();
    if (!this.isBehind) return;
    if (this.creation) this.isDue = true;
    else if (this.server.postId()) void this.update();
    else void this.save();
  };

  private async begin(): Promise<number | undefined> {
    this.isBehind = false;
    try {
      return await this.server.create();
    } catch (error) {
      this.isBehind = true;
      throw error;
    } finally {
      this.creation = undefined;
      this.catchUp();
    }
  }

  private async update(): Promise<void> {
    if (this.isUpdating || this.isPublishing) {
      this.isDue = true;
      return;
    }
    if (!this.server.hasDraft()) return;
    this.isUpdating = true;
    this.isBehind = false;
    await this.server.update().catch(() => {
      this.isBehind = true;
    });
    this.isUpdating = false;
    this.catchUp();
  }

  private catchUp(): void {
    if (!this.isDue) return;
    this.isDue = false;
    void this.update();
  }
}
