import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { isEqual } from 'app/_helpers/isEqual';
import { keptWork } from 'app/_helpers/unsavedWork/keptWork';
import { keepWithWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { uuid as newUuid } from 'app/_helpers/uuid';
import { isEmpty } from '../messageText';

/** The server may have the message even so. It takes each `uuid` only once. */
interface Unsent {
  html: string;
  uuid: string;
}

/** What a reload, or the member's next session, finds of a chat. */
interface Kept {
  draft: string;
  restored?: Unsent;
  refused: Unsent[];
  edits: { messageId: number; html: string }[];
}

const nothing: Kept = { draft: '', refused: [], edits: [] };
const example: Kept = {
  draft: '',
  refused: [{ html: '', uuid: '' }],
  edits: [{ messageId: 0, html: '' }],
};

interface OpenInput {
  /** Puts a refused message into the input, if that is empty. */
  restore: () => void;
  read: () => string;
}

/** What was written in one chat and hasn't been delivered. All texts are HTML. */
export class UnsentText {
  /** What the input starts with when it is shown again. */
  draft: string;
  /** The texts of the messages that are being edited. */
  readonly edits: Map<number, string>;
  /** Refused messages that wait for the input to be free, oldest first. */
  private readonly refused: Unsent[];
  /** The refused message that is in the input or the draft, as long as nobody changes it. */
  private restored?: Unsent;
  /** Messages whose delivery isn't confirmed yet. */
  private readonly underway = new Set<Unsent>();
  /** Set while the input is on screen. */
  private input?: OpenInput;
  private readonly kept;
  /** What this tab has last read or kept. */
  private known: Kept;

  constructor(roomId: number) {
    this.kept = keptWork(`chat ${roomId}`, example);
    this.known = { ...nothing, ...this.kept.read() };
    const { draft, restored, refused, edits } = this.known;
    this.draft = draft;
    this.restored = restored;
    this.refused = [...refused];
    this.edits = new Map(edits.map(({ messageId, html }) => [messageId, html]));
    this.restore();
  }

  open(input: OpenInput) {
    this.input = input;
  }

  close(draft: string) {
    this.input = undefined;
    this.draft = isEmpty(draft) ? '' : draft;
    this.restore();
  }

  /** Puts the oldest refused message back, if the input or its draft is empty. */
  restore() {
    if (this.input) this.input.restore();
    else this.draft ||= this.takeRefused();
  }

  takeRefused() {
    this.restored = this.refused.shift();
    return this.restored?.html ?? '';
  }

  /** Call it when the member changes the text: it is another message now. */
  changed() {
    this.restored = undefined;
  }

  /** Call it when a message is sent, and `settle` with what it returns once the outcome is known. */
  send(html: string): Unsent {
    const { restored } = this;
    this.restored = undefined;
    const message = restored?.html === html ? restored : { html, uuid: newUuid() };
    this.underway.add(message);
    return message;
  }

  settle(message: Unsent, isDelivered: boolean) {
    this.underway.delete(message);
    if (!isDelivered) this.refused.push(message);
    this.restore();
  }

  /** Hands over all of it, for a chat that is gone, and keeps none. */
  takeAll(): string {
    const messages = [...this.refused, ...this.underway].map(({ html }) => html);
    const texts = [...messages, ...this.edits.values(), this.input?.read() ?? this.draft];
    this.kept.update((versions) => versions.filter((version) => !isEqual(version, this.known)));
    return texts.filter((html) => !isEmpty(html)).join('<br>');
  }

  /**
   * Keeps everything on this device, for the member who wrote it, beside what other tabs keep. What they
   * have given up by signing out in one of those stays away.
   */
  keep(wasGivenUp = false) {
    const text = this.input?.read() ?? this.draft;
    const work: Kept = {
      draft: isEmpty(text) ? '' : text,
      ...(this.restored && { restored: this.restored }),
      refused: [...this.refused, ...this.underway],
      edits: [...this.edits].map(([messageId, html]) => ({ messageId, html })),
    };
    const { known } = this;
    this.known = work;
    this.kept.update((versions) => {
      const others = versions.filter((version) => !isEqual(version, known));
      // Another tab has gone on with what this one has only read.
      const isOutdated = isEqual(work, known) && others.length === versions.length;
      if (isOutdated && (versions.length || wasGivenUp)) return versions;
      return isEqual(work, nothing) ? others : [work, ...others];
    });
  }
}

const byRoom = new Map<number, UnsentText>();
const keepAll = (wasGivenUp?: boolean) => {
  for (const unsent of byRoom.values()) unsent.keep(wasGivenUp);
};
window.addEventListener('pagehide', () => keepAll());
// A phone may end an app in the background without another event.
document.addEventListener('visibilitychange', () => document.hidden && keepAll());
keepWithWork(keepAll);
onSessionChange(() => byRoom.clear());

/** A chat's unsent text outlives its composer, since a refusal may come after the member has left. */
export function unsentTextIn(roomId: number) {
  const unsent = byRoom.get(roomId) ?? new UnsentText(roomId);
  byRoom.set(roomId, unsent);
  return unsent;
}

export function takeUnsentTextOf(roomId: number) {
  const text = unsentTextIn(roomId).takeAll();
  byRoom.delete(roomId);
  return text;
}
