import { imageNames } from 'app/_components/FormElements/PenwickEditor/imageNames';
import type { EditorHandle } from 'app/_components/FormElements/PenwickEditor/PenwickEditorProps';
import { drawnPicture } from 'app/_helpers/drawnPicture';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';
import { useLayoutEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { useLiveState } from '../../PostContext/useLiveState';
import {
  type InlineFile,
  replaceImages,
  replaceInlineImagesWithPlaceholders,
  replaceInlinePlaceholdersWithUrls,
} from './inlineImages';

interface InlineImagesOptions {
  /** Stored text, with placeholders. */
  text: string;
  savedAttachments: readonly Attachment[];
  onChange: (text: string) => void;
  onImageInsert?: (attachment: Attachment, inlineFile: InlineFile) => void;
  onUnreadableImage: (error: unknown) => void;
}

export interface LocalImage extends InlineFile {
  id: string;
  blobUrl: string;
  saved?: Attachment;
  /** Taken out of the text, which stops its upload. Undo starts it again. */
  isRemoved?: boolean;
}

const toInlineFile = (saved: Attachment): InlineFile => ({ id: saved.id, saved });

/** Translates between stored text and the editor's HTML, and tracks the images to upload. */
export function useInlineImages(options: InlineImagesOptions) {
  const { text, savedAttachments } = options;
  const latest = useLatest(options);
  const [model, setModel, liveModel] = useLiveState(() =>
    replaceInlinePlaceholdersWithUrls({
      value: text,
      inlineFiles: savedAttachments.map(toInlineFile),
    }),
  );
  const [images, setImages, liveImages] = useLiveState<LocalImage[]>(() => []);
  /** The stored text that the model stands for. */
  const storedText = useRef(text);
  const editorRef = useRef<EditorHandle>(null);

  const [actions] = useState(() => {
    /** By URL. Never forgets: undo can bring back a removed image, or one signed earlier. */
    const attachments = new Map<string, InlineFile>();
    const remember = (list: readonly Attachment[]) => {
      for (const attachment of list) attachments.set(attachment.url, toInlineFile(attachment));
    };
    const knownFiles = () => [...attachments.values(), ...liveImages.current];
    const update = (id: string, changes: Partial<LocalImage>) =>
      setImages(liveImages.current.map((one) => (one.id === id ? { ...one, ...changes } : one)));

    function show(html: string) {
      setModel(html);
      for (const { id, blobUrl, saved, isRemoved = false } of liveImages.current) {
        if (!saved && isRemoved === html.includes(blobUrl)) update(id, { isRemoved: !isRemoved });
      }
    }

    /** Uploads join the list only once the text has their image: it may be deleted before that. */
    function joinUploads(html: string) {
      let joined = html;
      for (const image of liveImages.current) {
        if (!image.saved || !html.includes(image.blobUrl)) continue;
        latest.current.onImageInsert?.(image.saved, image);
        joined = replaceImages(joined, image.blobUrl, image.saved.url);
      }
      return joined;
    }

    function change(edited: string) {
      const html = joinUploads(edited);
      show(html);
      const next = replaceInlineImagesWithPlaceholders({ model: html, inlineFiles: knownFiles() });
      if (next === storedText.current) return;
      storedText.current = next;
      latest.current.onChange(next);
    }

    function cancel({ blobUrl }: LocalImage) {
      // Render the flushed text, or the editor's `value` might not change when the image goes.
      flushSync(() => editorRef.current?.flush());
      change(replaceImages(liveModel.current, blobUrl, null));
    }

    async function add(element: HTMLImageElement) {
      const blobUrl = element.src;
      const isKnown = liveImages.current.some((image) => image.blobUrl === blobUrl);
      if (isKnown || !blobUrl.startsWith('blob:')) return;
      const image = { id: blobUrl.slice(blobUrl.lastIndexOf('/') + 1), blobUrl };
      setImages([...liveImages.current, image]);
      try {
        const data = await (await fetch(blobUrl)).blob();
        const name = imageNames.get(element) || image.id;
        const file = await drawnPicture(new File([data], name, { type: data.type }));
        update(image.id, { file });
      } catch (error) {
        cancel(image);
        latest.current.onUnreadableImage(error);
      }
    }

    return {
      remember,
      change,
      cancel,
      /** Reports pending input now, and returns the stored text. */
      flush() {
        editorRef.current?.flush();
        return storedText.current;
      },
      insert(elements: readonly HTMLImageElement[]) {
        for (const element of elements) void add(element);
      },
      finish(attachment: Attachment, image: LocalImage) {
        editorRef.current?.flush();
        update(image.id, { saved: attachment, file: undefined });
        change(liveModel.current);
      },
      /** Shows a text that was changed from outside. An echo of our own report is ignored. */
      receive(value: string) {
        if (value === storedText.current) return;
        storedText.current = value;
        show(replaceInlinePlaceholdersWithUrls({ value, inlineFiles: knownFiles().reverse() }));
      },
    };
  });

  // Layout effects, so that the editor can't report again before an echo has been recognised.
  useLayoutEffect(() => actions.remember(savedAttachments), [actions, savedAttachments]);
  useLayoutEffect(() => actions.receive(text), [actions, text]);

  const uploads = images.filter(({ file, isRemoved }) => file && !isRemoved);
  return { editorRef, model, uploads, ...actions };
}
