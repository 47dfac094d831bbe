import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { keepAlso, keptWork } from 'app/_helpers/unsavedWork/keptWork';
import { SharedTexts } from 'app/_helpers/unsavedWork/SharedTexts';
import { keepWithWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { uuid as newUuid } from 'app/_helpers/uuid';
import { isEmpty, isSameText } from '../messageText';

/** An edit of a message that was delivered. */
export interface OpenEdit {
  /** As all texts here, HTML. */
  html: string;
  /** The message's text when the edit began. */
  original?: string;
}

/** Something that was written in a chat. Once the member changes it, it is another text. */
interface Text extends OpenEdit {
  /** The server takes each message only once. */
  uuid: string;
  /** When it was sent, by this device's clock, in milliseconds. */
  sentAt?: number;
  /** The message that it is an edit of. */
  messageId?: number;
}

export type UnsentEdit = Text;
type Named = Pick<Text, 'uuid'>;

const newText = (html: string): Text => ({ html, uuid: newUuid() });
const editOf = (messageId: number, edit: OpenEdit): Text => ({
  ...newText(edit.html),
  ...edit,
  messageId,
});

const isSent = ({ sentAt }: Text) => sentAt !== undefined;
const isDraft = (text: Text) => !isSent(text) && !text.messageId;
const isChanged = ({ html, original = '' }: OpenEdit) => !isSameText(html, original);
const uuidsOf = (texts: readonly Named[]) => new Set(texts.map(({ uuid }) => uuid));
const bySending = (one: Text, other: Text) =>
  (one.sentAt ?? Infinity) - (other.sentAt ?? Infinity) || 0;

const example: Text = { html: '', uuid: '', sentAt: 0, messageId: 0, original: '' };

function sharedTexts(roomId: number) {
  const name = `chat ${roomId} messages`;
  // The last release kept the draft and the edits apart.
  const apart = keptWork(`chat ${roomId}`, { draft: '', edits: [example] });
  for (const { draft = '', edits = [] } of apart.readAll()) {
    const texts = edits.map(({ messageId = 0, ...edit }) => editOf(messageId, edit));
    for (const text of [newText(draft), ...texts]) keepAlso(name, text);
    apart.forget();
  }
  return new SharedTexts(name, example);
}

interface OpenInput {
  /** First calls `changed`, if the member has typed anything that it hasn't reported yet. */
  read: () => string;
  write: (html: string) => void;
}

/**
 * What was written in one chat and hasn't been delivered. A text that this page has only read from the
 * device follows what other tabs do with it. One that was written or changed here stays.
 */
export class UnsentText {
  /**
   * What the input has, or starts with when it is shown again. Null if that is nothing, and unset while it is
   * being changed.
   */
  private shown?: Text | null;
  /** Messages and edits whose delivery isn't confirmed yet. */
  private underway: readonly Text[];
  /** Messages that came back and wait for the input to be free, oldest first. */
  private returned: readonly Text[] = [];
  /** By message id. They outlive their messages, which other pages and edits move to other groups. */
  readonly edits: Map<number, Text>;
  /** Set while the input is on screen. */
  private input?: OpenInput;
  private readonly listeners = new Set<() => void>();
  private readonly shared;

  constructor(private readonly roomId: number) {
    this.shared = sharedTexts(roomId);
    const stored = this.shared.read();
    // One that was being saved opens again.
    const edits = stored.filter(({ messageId }) => messageId);
    this.edits = new Map(edits.map((edit) => [edit.messageId ?? 0, edit]));
    this.underway = stored.filter((text) => isSent(text) && !text.messageId).sort(bySending);
    this.shared.take(this.texts);
    this.showDraft();
  }

  private showDraft() {
    const draft = this.shared.read().find(isDraft);
    if (draft) this.shared.take([draft]);
    this.show(draft);
  }

  /** What the input starts with. */
  get draft() {
    return this.shown?.html ?? '';
  }

  open(input: OpenInput) {
    this.input = input;
  }

  close() {
    this.readInput();
    this.input = undefined;
    this.restore();
  }

  private readInput() {
    const html = this.input?.read() ?? '';
    if (this.shown === undefined) this.shown = isEmpty(html) ? null : newText(html);
    return this.shown;
  }

  private show(text: Text | null = null) {
    this.shown = text;
    this.input?.write(this.draft);
  }

  /** Call it when the member changes the text in the input. */
  changed() {
    this.shown = undefined;
  }

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  readonly getReturned = () => this.returned;

  private setReturned(messages: readonly Text[]) {
    this.returned = messages;
    for (const listener of this.listeners) listener();
  }

  /** Puts the oldest message that came back into the input, if that is empty. */
  restore() {
    if (this.returned.length && !this.readInput()) this.showNext();
  }

  private showNext() {
    const [next, ...others] = this.returned;
    this.setReturned(others);
    this.show(next);
  }

  private get texts(): Text[] {
    const edits = [...this.edits.values()];
    // An edit that its author goes on with is among those.
    const underway = this.underway.filter(({ messageId = 0 }) => !this.edits.has(messageId));
    return [underway, this.readInput() ?? [], this.returned, edits].flat().sort(bySending);
  }

  /** The messages that aren't delivered as far as this device knows, oldest first. */
  get messages() {
    return this.texts.filter(isSent);
  }

  /** Call it when a message is sent, and `settle` with what it returns once the outcome is known. */
  send(html: string): Text {
    const shown = this.readInput();
    const text = shown && isSameText(shown.html, html) ? shown : newText(html);
    const message = { sentAt: Date.now(), ...text };
    this.shown = null;
    this.underway = [...this.underway, message];
    return message;
  }

  readonly settle = (message: Text, isDelivered: boolean) => {
    this.underway = this.underway.filter((one) => one !== message);
    if (!isDelivered) this.takeBack(message);
    this.restore();
    this.shared.removeAllBut(this.texts);
  };

  private takeBack(message: Text) {
    const { messageId } = message;
    if (!messageId) this.setReturned([...this.returned, message]);
    // Its author may have gone on with it.
    else if (!this.edits.has(messageId) && !this.findSentEdit(messageId))
      this.edits.set(messageId, message);
  }

  /** Brings back what a reload interrupted, except for what `find` says has been delivered. */
  async recover(find: (roomId: number, messages: readonly Text[]) => Promise<readonly Named[]>) {
    const left = [...this.underway, ...this.edits.values()]
      .filter(isSent)
      .filter(this.shared.wasRead);
    if (!left.length) return;
    // Without an answer, the member gets them all.
    this.drop(await find(this.roomId, left).catch(() => []));
    const undelivered = left.filter((message) => this.underway.includes(message));
    this.underway = this.underway.filter((message) => !undelivered.includes(message));
    if (!undelivered.length) return;
    // What is in the input, if the member hasn't touched it, was written after them.
    const later = [this.readInput() ?? []].flat().filter(this.shared.wasRead);
    this.setReturned([...undelivered, ...later, ...this.returned]);
    if (later.length) this.showNext();
    else this.restore();
  }

  readonly setEdit = (messageId: number, edit: OpenEdit) => {
    const last = this.edits.get(messageId);
    const isSame = last?.html === edit.html;
    this.edits.set(messageId, isSame ? { ...last, ...edit } : editOf(messageId, edit));
  };

  /** The same as `send`, for an edit. */
  readonly sendEdit = (messageId: number, edit: OpenEdit): Text => {
    const sent = { ...editOf(messageId, edit), sentAt: Date.now() };
    const others = this.underway.filter((text) => text.messageId !== messageId);
    this.underway = [...others, sent];
    return sent;
  };

  readonly findSentEdit = (messageId: number) =>
    this.underway.find((text) => text.messageId === messageId);

  /** A message that was being edited is gone. What was changed in it can be sent as a new one. */
  readonly returnEdit = (messageId: number) => {
    const edit = this.edits.get(messageId);
    this.edits.delete(messageId);
    if (edit && isChanged(edit)) this.settle({ ...newText(edit.html), sentAt: Date.now() }, false);
  };

  /** Takes away what has arrived after all, unless the member has changed it. */
  drop(gone: readonly Named[]) {
    const uuids = uuidsOf(gone);
    const isLeft = (text?: Named | null) => !text || !uuids.has(text.uuid);
    this.underway = this.underway.filter(isLeft);
    for (const [messageId, edit] of this.edits) if (!isLeft(edit)) this.edits.delete(messageId);
    if (!this.returned.every(isLeft)) this.setReturned(this.returned.filter(isLeft));
    if (!isLeft(this.shown) && !isLeft(this.readInput())) this.showNext();
  }

  /** Another tab may have sent what was only read here, given it up, or gone on with it. */
  follow() {
    const { shown } = this;
    const ended = this.shared.findEnded(this.texts);
    if (ended.length) this.drop(ended);
    if (shown && !this.shown) this.showDraft();
  }

  /** Hands over all of it, for a chat that is gone, and keeps none. */
  takeAll(): string {
    const texts = this.texts.filter(isChanged);
    this.shared.keep([]);
    return texts.map(({ html }) => html).join('<br>');
  }

  keep() {
    this.shared.keep(this.texts);
  }
}

/** The chat whose unsent text is kept under this name. */
export const chatOfKeptText = (name: string) =>
  Number(name.match(/^chat (\d+)( messages)?$/)?.[1] ?? 0);

const byRoom = new Map<number, UnsentText>();
const keepAll = () => {
  for (const unsent of byRoom.values()) unsent.keep();
};
window.addEventListener('pagehide', keepAll);
// A phone may end an app in the background without another event.
document.addEventListener('visibilitychange', () => document.hidden && keepAll());
keepWithWork(keepAll);
window.addEventListener('storage', () => {
  for (const unsent of byRoom.values()) unsent.follow();
});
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
