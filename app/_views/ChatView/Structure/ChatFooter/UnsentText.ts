import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { isEqual } from 'app/_helpers/isEqual';
import { keptWork } from 'app/_helpers/unsavedWork/keptWork';
import { keepWithWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { uuid as newUuid } from 'app/_helpers/uuid';
import { isEmpty, isSameText } from '../messageText';

/** A message that was sent. The server takes each `uuid` only once. */
interface Unsent {
  html: string;
  uuid: string;
  /** By this device's clock, in milliseconds. */
  sentAt?: number;
}

const newMessage = (html: string): Unsent => ({ html, uuid: newUuid(), sentAt: Date.now() });

/** An edit of a message that was delivered. */
export interface OpenEdit {
  html: string;
  /** The message's text when the edit began. */
  original?: string;
}

const isChanged = ({ html, original = '' }: OpenEdit) => !isSameText(html, original);

/** What a reload, or the member's next session, finds of a chat. */
interface Kept {
  draft: string;
  edits: (OpenEdit & { messageId: number })[];
  /** Messages, in the release before they were kept on their own. */
  refused?: Unsent[];
}

const nothing: Kept = { draft: '', edits: [] };
const message: Unsent = { html: '', uuid: '', sentAt: 0 };
const example: Kept = {
  draft: '',
  edits: [{ messageId: 0, html: '', original: '' }],
  refused: [message],
};

type Delivered = readonly Pick<Unsent, 'uuid'>[];

interface OpenInput {
  read: () => string;
  write: (html: string) => void;
}

/** What was written in one chat and hasn't been delivered. All texts are HTML. */
export class UnsentText {
  /** What the input starts with when it is shown again. */
  draft: string;
  /** Whether that is from before a reload, and the member hasn't touched it since. */
  private isDraftOld: boolean;
  /** By message id. They outlive their messages, which other pages and edits move to other groups. */
  readonly edits: Map<number, OpenEdit>;
  /** From before a reload, as long as nobody knows whether the server has them. */
  private left: readonly Unsent[];
  /** Messages that came back and wait for the input to be free, oldest first. */
  private returned: readonly Unsent[] = [];
  /** The one of them that is in the input or the draft, as long as nobody changes it. */
  private restored?: Unsent;
  /** Messages whose delivery isn't confirmed yet. */
  private readonly underway = new Set<Unsent>();
  /** Set while the input is on screen. */
  private input?: OpenInput;
  private readonly listeners = new Set<() => void>();
  private readonly kept;
  /** What this tab has last read or kept. */
  private known: Kept;
  /** All tabs keep their messages here. */
  private readonly keptMessages;
  /** The `uuid` of each that this tab has ever read or kept. */
  private readonly knownMessages: Set<string>;

  constructor(private readonly roomId: number) {
    this.kept = keptWork(`chat ${roomId}`, example);
    this.known = { ...nothing, ...this.kept.read() };
    const { draft, edits, refused = [] } = this.known;
    this.draft = draft;
    this.isDraftOld = !isEmpty(draft);
    this.keptMessages = keptWork(`chat ${roomId} messages`, message);
    const messages = this.keptMessages.readAll();
    this.knownMessages = new Set(messages.map(({ uuid }) => uuid));
    this.left = [...refused, ...messages].sort(
      (one, other) => (one.sentAt ?? 0) - (other.sentAt ?? 0),
    );
    this.edits = new Map(edits.map(({ messageId, ...edit }) => [messageId, edit]));
  }

  open(input: OpenInput) {
    this.input = input;
  }

  close(draft: string) {
    this.input = undefined;
    this.draft = isEmpty(draft) ? '' : draft;
    this.restore();
  }

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  readonly getReturned = () => this.returned;

  private setReturned(messages: readonly Unsent[]) {
    this.returned = messages;
    for (const listener of this.listeners) listener();
  }

  /** The messages that aren't delivered as far as this device knows, oldest first. */
  get messages() {
    return [this.left, this.restored ?? [], this.returned, ...this.underway].flat();
  }

  private read() {
    return this.input?.read() ?? this.draft;
  }

  /** Puts the oldest message that came back into the input or its draft, if that is empty. */
  restore() {
    if (this.returned.length && !this.restored && isEmpty(this.read())) this.showNext();
  }

  private showNext() {
    const [next, ...others] = this.returned;
    this.restored = next;
    this.setReturned(others);
    const html = next?.html ?? '';
    if (this.input) this.input.write(html);
    else this.draft = html;
  }

  /** Call it when the member changes the text: it is another message now. */
  changed() {
    this.restored = undefined;
    this.isDraftOld = false;
  }

  /** Call it when a message is sent, and `settle` with what it returns once the outcome is known. */
  send(html: string): Unsent {
    const { restored } = this;
    this.changed();
    const message = restored?.html === html ? restored : newMessage(html);
    this.underway.add(message);
    return message;
  }

  settle(message: Unsent, isDelivered: boolean) {
    this.underway.delete(message);
    if (!isDelivered) this.setReturned([...this.returned, message]);
    this.restore();
  }

  /** Brings back what a reload interrupted, except for what `find` says has been delivered. */
  async recover(find: (roomId: number, messages: readonly Unsent[]) => Promise<Delivered>) {
    if (!this.left.length) return;
    // Without an answer, the member gets them all.
    const delivered = await find(this.roomId, this.left).catch(() => []);
    const uuids = new Set(delivered.map(({ uuid }) => uuid));
    const undelivered = this.left.filter(({ uuid }) => !uuids.has(uuid));
    this.left = [];
    if (!undelivered.length) return;
    // What is in the input, if the member hasn't touched it, was written after them.
    const later = this.restored ?? (this.isDraftOld ? newMessage(this.read()) : undefined);
    this.isDraftOld = false;
    this.setReturned([undelivered, later ?? [], this.returned].flat());
    if (later) this.showNext();
    else this.restore();
  }

  /** A message that was being edited is gone. What was changed in it can be sent as a new one. */
  readonly returnEdit = (messageId: number) => {
    const edit = this.edits.get(messageId);
    this.edits.delete(messageId);
    if (edit && isChanged(edit)) this.settle(newMessage(edit.html), false);
  };

  /** Takes away what has arrived after all, unless the member has changed it. */
  drop(delivered: Delivered) {
    if (!this.restored && !this.returned.length) return;
    const uuids = new Set(delivered.map(({ uuid }) => uuid));
    this.setReturned(this.returned.filter(({ uuid }) => !uuids.has(uuid)));
    if (this.restored && uuids.has(this.restored.uuid)) this.showNext();
  }

  /** Hands over all of it, for a chat that is gone, and keeps none. */
  takeAll(): string {
    const text = this.read();
    const messages = this.messages.map(({ html }) => html);
    const edits = [...this.edits.values()].filter(isChanged).map(({ html }) => html);
    const texts = [...messages, ...edits, this.restored ? '' : text];
    this.kept.update((versions) => versions.filter((version) => !isEqual(version, this.known)));
    this.keepMessages([]);
    return texts.filter((html) => !isEmpty(html)).join('<br>');
  }

  private keepMessages(messages: readonly Unsent[]) {
    const { knownMessages } = this;
    this.keptMessages.update((all) => {
      const stored = new Set(all.map(({ uuid }) => uuid));
      return [
        ...all.filter(({ uuid }) => !knownMessages.has(uuid)),
        // Another tab has sent the rest, or the member has given it up.
        ...messages.filter(({ uuid }) => !knownMessages.has(uuid) || stored.has(uuid)),
      ];
    });
    for (const { uuid } of messages) knownMessages.add(uuid);
  }

  /**
   * Keeps everything on this device, for the member who wrote it, beside what other tabs keep. What they
   * have given up by signing out in one of those stays away.
   */
  keep(wasGivenUp = false) {
    const text = this.read();
    this.keepMessages(this.messages);
    const work: Kept = {
      draft: this.restored || isEmpty(text) ? '' : text,
      edits: [...this.edits].map(([messageId, edit]) => ({ messageId, ...edit })),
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

/** The chat whose unsent text is kept under this name. */
export const chatOfKeptText = (name: string) =>
  Number(name.match(/^chat (\d+)( messages)?$/)?.[1] ?? 0);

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
