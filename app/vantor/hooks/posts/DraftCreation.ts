import { getSessionKey } from 'app/_helpers/auth/utils';
import { isServerRejection } from '../shared/isServerRejection';
import { markHandled } from '../shared/mutationFailures';

interface Creation<Written, Draft> {
  written: Written;
  /** Gets the ids that the member's drafts have so far, if the server has told. */
  send: (written: Written, known?: number[]) => Promise<Draft | undefined>;
  /** The ids of the member's drafts. */
  list: () => Promise<number[]>;
  /**
   * Finds the draft that was made of a text, among those that are not `known`. The text has to be the same,
   * since nobody may know which were there before.
   */
  find: (written: Written, known?: number[]) => Promise<Draft | undefined>;
}

interface Sent<Written> {
  written: Written;
  known?: number[];
}

interface Created<Written, Draft> {
  draft: Draft | undefined;
  written: Written;
}

/**
 * Creates a draft once, also if the answer gets lost: then it looks for the draft at once and, with the
 * line down, before the next attempt. So the draft may have an earlier text, `written`.
 */
export class DraftCreation<Written, Draft> {
  private lost?: Sent<Written>;
  private readonly session = getSessionKey();

  /** `interrupted` was sent by an earlier page, which ended before the answer. */
  constructor(interrupted?: Sent<Written>) {
    this.lost = interrupted;
  }

  async run(
    creation: Creation<Written, Draft>,
    isRepeated = false,
  ): Promise<Created<Written, Draft>> {
    const { written, send, list, find } = creation;
    const earlier = await this.findLost(find);
    if (earlier) return earlier;
    const known = await list().catch((error) => {
      // Without the line, it is better not to send anything yet.
      if (!isServerRejection(error)) throw error;
      return undefined;
    });
    // It would be created in the name of whoever signs in next.
    if (getSessionKey() !== this.session) throw new Error('The session has ended');
    try {
      return { draft: await send(written, known), written };
    } catch (error) {
      if (!(error instanceof Error) || isServerRejection(error)) throw error;
      this.lost = { written, known };
      markHandled(error);
      const found = await this.findLost(find).catch(() => null);
      if (found) return found;
      // It has not arrived.
      if (found === undefined && !isRepeated) return this.run(creation, true);
      // Another error, since that one counts as shown.
      throw new Error(error.message, { cause: error });
    }
  }

  private async findLost(find: Creation<Written, Draft>['find']) {
    if (!this.lost) return undefined;
    const { written, known } = this.lost;
    const draft = await find(written, known);
    this.lost = undefined;
    return draft && { draft, written };
  }
}
