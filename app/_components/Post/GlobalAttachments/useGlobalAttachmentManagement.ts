import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';
import { useLayoutEffect, useMemo, useRef, useState } from 'react';
import { placeholderIds } from '../fieldTypes/Textarea/placeholders';

/** A post or a comment. */
interface WithAttachments {
  content?: { attachments?: Attachment[] | null } | null;
}

interface AttachmentOwner {
  saved?: WithAttachments | null;
  /** The working copy. Its list, if it has one, overrides the saved list. */
  state: WithAttachments;
  dispatchNewAttachmentsToState: (attachments: Attachment[]) => void;
  /** Removes an attachment's inline image from the owner's rich text. */
  dispatchTextareaUpdatesToState: (id: number) => void;
}

const NONE: Attachment[] = [];

/** Keeps the attachments of a post or comment consistent with the images in its rich text. */
export function useGlobalAttachmentManagement(owner: AttachmentOwner) {
  const { state, saved } = owner;
  const allAttachments = state.content?.attachments ?? saved?.content?.attachments ?? NONE;

  // Operations update this at once, so that several in one event build on each other.
  const latest = useRef({ owner, list: allAttachments });
  useLayoutEffect(() => {
    latest.current = { owner, list: allAttachments };
  });

  const [operations] = useState(() => {
    /** Kept so that undo in the editor can restore them. */
    const removed = new Map<number, Attachment>();
    const onChange = (list: Attachment[]) => {
      latest.current.list = list;
      latest.current.owner.dispatchNewAttachmentsToState(list);
    };
    const remove = (matches: (attachment: Attachment) => boolean) => {
      const { list } = latest.current;
      for (const attachment of list.filter(matches)) removed.set(attachment.id, attachment);
      onChange(list.filter((attachment) => !matches(attachment)));
    };
    return {
      onChange,
      onImageRemoveByUrl: (url: string) => remove((attachment) => attachment.url === url),
      onInlineImageInsert(attachment: Attachment) {
        const others = latest.current.list.filter(({ id }) => id !== attachment.id);
        onChange([...others, { ...attachment, inline: true }]);
      },
      onRemoveFile(id: number) {
        latest.current.owner.dispatchTextareaUpdatesToState(id);
        remove((attachment) => attachment.id === id);
      },
      /** Restores removed attachments whose placeholder is back in the text. */
      onTextareaChange(html: string) {
        const { list } = latest.current;
        const restored = placeholderIds(html)
          .filter((id) => !list.some((attachment) => attachment.id === id))
          .flatMap((id) => removed.get(id) ?? []);
        if (restored.length) onChange([...list, ...restored]);
      },
    };
  });
  return useMemo(() => ({ allAttachments, ...operations }), [allAttachments, operations]);
}

export type AttachmentManagement = ReturnType<typeof useGlobalAttachmentManagement>;
