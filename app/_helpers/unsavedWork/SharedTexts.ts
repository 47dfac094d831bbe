import { keptWork } from './keptWork';

interface Text {
  html: string;
  /** Once a text is changed, it has another one. */
  uuid: string;
}

type Named = Pick<Text, 'uuid'>;

/**
 * Texts that all tabs of a member keep in one place on this device. Each page adds what was written in it,
 * once, and removes what it has sent or changed. So whatever is missing has ended in another tab.
 */
export class SharedTexts<Shared extends Text> {
  private readonly kept;
  /** Which texts this page has read there or kept itself, by `uuid`. */
  private readonly known = new Map<string, 'read' | 'kept'>();

  constructor(name: string, like: Shared) {
    this.kept = keptWork(name, like);
  }

  read = () => this.kept.readAll().filter(({ uuid, html }) => uuid && html);

  /** Call it for those of them that the page goes on with. */
  take(texts: readonly Named[]) {
    for (const { uuid } of texts) this.known.set(uuid, 'read');
  }

  /** Whether the text is as it was read: nobody has written or changed it in this page. */
  wasRead = ({ uuid }: Named) => this.known.get(uuid) === 'read';

  /** Which of the page's texts it has only read, and another tab has ended since. */
  findEnded(texts: readonly Shared[]) {
    const read = texts.filter(this.wasRead);
    const stored = read.length ? this.read() : [];
    return read.filter(({ uuid }) => !stored.some((text) => text.uuid === uuid));
  }

  /** Keeps what the page has now, in place of what it had. */
  keep(texts: readonly Shared[]) {
    const own = new Map(texts.map((text) => [text.uuid, text]));
    const isNew = ({ uuid }: Named) => !this.known.has(uuid);
    this.kept.update((stored) => [
      ...stored
        .filter((text) => isNew(text) || own.has(text.uuid))
        .map((text) => ({ ...own.get(text.uuid), ...text })),
      ...texts.filter(isNew),
    ]);
    // Whatever the device had no room for is tried again.
    for (const text of this.read())
      if (isNew(text) && own.has(text.uuid)) this.known.set(text.uuid, 'kept');
  }

  /** The same without adding any, for when the member may have signed out. */
  removeAllBut = (texts: readonly Shared[]) =>
    this.keep(texts.filter(({ uuid }) => this.known.has(uuid)));
}
