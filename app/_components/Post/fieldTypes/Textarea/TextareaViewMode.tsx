import { MessageHTMLContent } from 'app/_components/MessageHTMLContent';
import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';
import { ViewLabel } from '../../PostFormFields/ViewLabel';
import type { FieldProps } from '../FieldProps';

interface TextareaViewModeProps extends Partial<Pick<FieldProps, 'label'>> {
  savedValue?: unknown;
  /** The files among which are the pictures that stand in the text. */
  savedAttachments?: readonly Attachment[];
}

/** Rich text as it is read; nothing when there is none. */
export function TextareaViewMode({ savedValue, label, savedAttachments }: TextareaViewModeProps) {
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
