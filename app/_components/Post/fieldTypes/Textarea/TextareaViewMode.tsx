/*
 * Shows stored rich text under its label. Image placeholders are still in the text at this point
 * and go to MessageHTMLContent along with the attachments they refer to.
 */
import { MessageHTMLContent } from 'app/_components/MessageHTMLContent/MessageHTMLContent';
import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';
import { ViewLabel } from '../../PostFormFields/ViewLabel';
import type { FieldProps } from '../FieldProps';

interface TextareaViewModeProps extends Partial<Pick<FieldProps, 'label'>> {
  savedValue?: unknown;
  /** Attachments used to resolve the text's inline images. */
  savedAttachments?: readonly Attachment[];
}

/** Read-only rich text. Renders nothing if empty. */
export function TextareaViewMode({ savedValue, label, savedAttachments }: TextareaViewModeProps) {
  // Leaves before the label, so that it never stands above an empty text.
  if (!savedValue) return null;
  return (
    <>
      <ViewLabel>{label?.post}</ViewLabel>
      <MessageHTMLContent
        textContent={String(savedValue)}
        inlineAttachments={savedAttachments}
        shouldEmbedLinks="inline"
      />
    </>
  );
}
