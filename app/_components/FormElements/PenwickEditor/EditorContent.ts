import { isWithinLimit } from 'lib/parseHTML';
import { filterHTML } from 'lib/storedHTML/filterHTML';
import { hasFrameMarker } from 'lib/storedHTML/hasFrameMarker';
import { joinBlocks } from './beautify';
import { type Editor, EMPTY_PARAGRAPH } from './createEditor';
import { forgetSelection, keepCaret } from './selection';
import { uploadedImages } from './uploadedImages';

const VISIBLE_WITHOUT_TEXT = 'img, iframe, hr, table, pre, li';

/** How many reports a caller may lag behind when it passes them back as `value`. */
const MAX_ECHO_LAG = 5;

export const isBlank = (area: HTMLElement) =>
  !area.textContent.trim() && !area.querySelector(VISIBLE_WITHOUT_TEXT);

interface Listeners {
  onChange: (html: string) => void;
  onImageRemove: (url: string) => void;
  /** The whole content was replaced from outside. */
  onReplace: (html: string) => void;
  /** Code was refused, and this is what it was before. */
  onRefuseCode: (code?: string) => void;
}

/** Keeps an editor and its caller's value in sync. All HTML is sanitised on its way in. */
export class EditorContent {
  /** The last value from the caller, and how it serialises in the editor. */
  private loaded = { stored: '', shown: '' };
  private reported = '';
  private awaitedEchoes: string[] = [];
  private imageUrls = new Set<string>();
  /** Server URLs by blob URL. Undo and the full-screen editor can bring a blob URL back. */
  private uploads = new Map<string, string>();
  /** A page for the sandboxed iframe. It may contain scripts, so it is only edited as text. */
  private page?: string;
  /** Code view input that has not been parsed yet. */
  private pendingCode?: string;
  /** The last code that was parsed, in case that the pending one is refused. */
  private codeBefore?: string;

  constructor(
    readonly editor: Editor,
    private listeners: Listeners,
  ) {
    // Undo steps name an image by the address that it has now. So its upload is no step of its own.
    const { snapshot } = editor.history;
    const make = snapshot.make.bind(snapshot);
    snapshot.make = () => {
      const step = make();
      const { html } = step;
      return Object.defineProperty(step, 'html', { get: () => this.withUploads(html) });
    };
  }

  /** Whether this HTML can only be edited in the code view. */
  isPage = (html: string) => hasFrameMarker(this.loaded.stored) && hasFrameMarker(html);

  /** The current HTML. Content that has not been edited comes back exactly as it was given. */
  getHTML() {
    if (this.editor.o.readonly) return this.loaded.stored;
    this.takeCode();
    const html = this.serialise();
    return html === this.loaded.shown ? this.loaded.stored : html;
  }

  /** Replaces the content and the undo history, without reporting a change. */
  reset(html: string) {
    this.load(html);
    this.editor.history.clear();
  }

  /** Takes a new `value`, keeping the caret and any newer typing where possible. */
  setValue(value: string) {
    const echo = this.awaitedEchoes.indexOf(value);
    if (echo >= 0) this.awaitedEchoes.splice(0, echo + 1);
    else if (value !== this.reported && !this.takeUploads(value)) this.load(value);
  }

  /** An edit in the code view. */
  setCode(code: string, before?: string) {
    if (this.pendingCode === undefined) this.codeBefore = before;
    this.pendingCode = code;
  }

  /** An edit in the full-screen editor. */
  replace(html: string) {
    this.write(html);
    this.listeners.onReplace(html);
  }

  /** Makes new images known, so that their removal is reported even before the next change is. */
  addImages(images: HTMLImageElement[]) {
    for (const { src } of images) this.imageUrls.add(src);
  }

  /** Tells the caller what has changed since the last report, and returns the current HTML. */
  report() {
    const html = this.getHTML();
    const before = this.imageUrls;
    this.imageUrls = this.findImageUrls();
    const removed = [...before].filter((url) => !this.imageUrls.has(url));
    if (html !== this.reported) {
      this.reported = html;
      this.awaitedEchoes = [...this.awaitedEchoes, html].slice(-MAX_ECHO_LAG);
      this.listeners.onChange(html);
    }
    for (const url of removed) this.listeners.onImageRemove(url);
    return html;
  }

  private takeCode() {
    const code = this.pendingCode;
    if (code === undefined) return;
    if (this.isPage(code)) return this.write(code);
    if (isWithinLimit(code)) return this.write(joinBlocks(code));
    this.pendingCode = undefined;
    this.listeners.onRefuseCode(this.codeBefore);
    this.editor.e.fire('refuseStep');
  }

  private load(html: string) {
    this.loaded.stored = html;
    this.editor.setReadOnly(!this.isPage(html) && !isWithinLimit(html));
    this.write(html);
    this.loaded.shown = this.serialise();
    this.reported = html;
    this.awaitedEchoes = [];
    this.imageUrls = this.findImageUrls();
    this.listeners.onReplace(html);
  }

  private write(html: string) {
    const { editor } = this;
    this.pendingCode = undefined;
    this.page = this.isPage(html) ? html : undefined;
    const restoreCaret = keepCaret(editor);
    editor.value = (this.page ? '' : filterHTML(html)) || EMPTY_PARAGRAPH;
    forgetSelection(editor);
    if (document.activeElement === editor.editor) restoreCaret();
  }

  private serialise() {
    this.applyUploads();
    return this.page ?? (isBlank(this.editor.editor) ? '' : this.editor.value);
  }

  /** Handles a value that only swaps the URLs of uploaded images; false for any other. */
  private takeUploads(value: string) {
    if (this.page) return false;
    const next = filterHTML(value);
    const urls = uploadedImages(filterHTML(this.reported), next);
    if (!urls?.size) return false;
    for (const [local, uploaded] of urls) {
      this.uploads.set(local, uploaded);
      if (this.imageUrls.delete(local)) this.imageUrls.add(uploaded);
    }
    this.reported = next;
    this.applyUploads();
    return true;
  }

  private withUploads(html: string) {
    if (!this.uploads.size) return html;
    return html.replace(/(?<=<img [^>]*src=")blob:[^"]*/g, (local) =>
      (this.uploads.get(local) ?? local).replaceAll('&', '&amp;'),
    );
  }

  private applyUploads() {
    for (const image of this.editor.editor.querySelectorAll('img')) {
      const url = this.uploads.get(image.src);
      if (url) image.src = url;
    }
  }

  private findImageUrls() {
    const images = [...this.editor.editor.querySelectorAll('img[src]')];
    return new Set(images.map((image) => image.getAttribute('src') ?? ''));
  }
}
