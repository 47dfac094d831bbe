import { createContext, type ReactNode, useContext } from 'react';
import { removePlaceholderImages } from '../fieldTypes/Textarea/placeholders';
import { usePostContextState } from '../PostContext/PostContext';
import { PostStateAction } from '../PostContext/reducer';
import { formTexts } from './formTexts';
import {
  type AttachmentManagement,
  useGlobalAttachmentManagement,
} from './useGlobalAttachmentManagement';

const GlobalAttachmentsContext = createContext<AttachmentManagement | null>(null);

/** Provides the post-wide attachment list, which includes the inline images of its text fields. */
export function GlobalAttachmentsContextProvider({ children }: { children: ReactNode }) {
  const { saved, state, dispatch } = usePostContextState();
  const value = useGlobalAttachmentManagement({
    saved,
    state,
    dispatchNewAttachmentsToState: (attachments) =>
      dispatch({ type: PostStateAction.updateContent, contentUpdates: { attachments } }),
    dispatchTextareaUpdatesToState(id) {
      // The other fields keep their entries, since a picker's names are lost with its entry.
      const entries = formTexts({ saved, state })
        .map(({ key, text }) => ({ key, text, value: removePlaceholderImages(text, id) }))
        .filter(({ text, value }) => value !== text)
        .map(({ key, value }) => [key, { key, value }] as const);
      dispatch({ type: PostStateAction.updateForm, formUpdates: Object.fromEntries(entries) });
    },
  });
  return <GlobalAttachmentsContext value={value}>{children}</GlobalAttachmentsContext>;
}

/** Null outside a post's form. */
export const useGlobalAttachmentContext = () => useContext(GlobalAttachmentsContext);
