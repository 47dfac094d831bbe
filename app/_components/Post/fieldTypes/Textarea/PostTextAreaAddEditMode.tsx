/*
 * Connects the general rich-text editor, which is loaded on demand, to a post. Each change is
 * passed to the shared attachments and to the field, while picked mentions and hashtags go to
 * their own shared context.
 */
import { lazy } from 'app/_helpers/lazy';
import { formTexts } from '../../GlobalAttachments/formTexts';
import { useGlobalAttachmentContext } from '../../GlobalAttachments/GlobalAttachmentsContext';
import { useGlobalMentionHashtagContext } from '../../GlobalMentionAndHashtags/GlobalMentionContext';
import { usePostContextState } from '../../PostContext/PostContext';
import { ValidationWrapper } from '../../PostFormFields/ValidationWrapper';
import type { FieldProps } from '../FieldProps';
import { placeholderIds } from './placeholders';

/**
 * The module has a named export, so it is wrapped as the default export that lazy loading works
 * with.
 */
const TextareaAddEditMode = lazy(async () => {
  const { TextareaAddEditMode } = await import('./TextareaAddEditMode');
  return { default: TextareaAddEditMode };
});

export const preloadTextarea = TextareaAddEditMode.preload;

/**
 * Null becomes undefined, which lets the editor fall back to the prefilled text. An empty string
 * stays as it is, so a field that was cleared remains empty.
 */
const asText = (value: unknown) => (value == null ? undefined : String(value));

/** Binds the rich-text editor to the post's value, attachments, mentions and hashtags. */
export function PostTextAreaAddEditMode(field: FieldProps) {
  const { name, label, required, padded } = field;
  const { saved, state } = usePostContextState();
  const attachments = useGlobalAttachmentContext();
  const { addMentions, addTags } = useGlobalMentionHashtagContext();
  // An image that was copied into another field still needs its attachment.
  const onImageRemove = (url: string) => {
    // This field is left out, or its own text could keep the image that is being removed from it.
    const usedElsewhere = formTexts({ saved, state })
      .filter(({ key }) => key !== name)
      .flatMap(({ text }) => placeholderIds(text));
    // The editor names the image by URL, but stored texts name it by id. An image that isn't found
    // here can't be looked up in other fields, so its removal is passed on directly.
    const image = attachments?.allAttachments.find((attachment) => attachment.url === url);
    if (!image || !usedElsewhere.includes(image.id)) attachments?.onImageRemoveByUrl(url);
  };
  return (
    <ValidationWrapper inputName={name}>
      <TextareaAddEditMode
        {...{ label, required, padded }}
        value={asText(field.savedValue)}
        preFilledValue={asText(field.preFilledValue)}
        onChange={(text) => {
          attachments?.onTextareaChange(text);
          field.onChange(text);
        }}
        savedAttachments={attachments?.allAttachments}
        onImageInsert={attachments?.onInlineImageInsert}
        onImageRemove={onImageRemove}
        onAddMentions={addMentions}
        onAddTags={addTags}
        roomId={saved?.room?.id ?? state.roomId ?? undefined}
      />
    </ValidationWrapper>
  );
}
