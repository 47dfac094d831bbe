import { useGlobalAttachmentContext } from '../../GlobalAttachments/GlobalAttachmentsContext';
import { useGlobalMentionHashtagContext } from '../../GlobalMentionAndHashtags/GlobalMentionContext';
import { usePostContextState } from '../../PostContext/PostContext';
import { ValidationWrapper } from '../../PostFormFields/ValidationWrapper';
import type { FieldProps } from '../FieldProps';
import { TextareaAddEditMode } from './TextareaAddEditMode';

const asText = (value: unknown) => (value == null ? undefined : String(value));

/** Binds the rich-text editor to the post's value, attachments, mentions and hashtags. */
export default function PostTextAreaAddEditMode(field: FieldProps) {
  const { name, label, required, padded } = field;
  const { saved, state } = usePostContextState();
  const attachments = useGlobalAttachmentContext();
  const { addMentions, addTags } = useGlobalMentionHashtagContext();
  return (
    <ValidationWrapper inputName={name}>
      <TextareaAddEditMode
        {...{ label, required, padded }}
        value={asText(state.content?.form?.[name]?.value ?? field.savedValue)}
        preFilledValue={asText(field.preFilledValue)}
        onChange={(text) => {
          attachments?.onTextareaChange(text);
          field.onChange(text);
        }}
        savedAttachments={attachments?.allAttachments}
        onImageInsert={attachments?.onInlineImageInsert}
        onImageRemove={attachments?.onImageRemoveByUrl}
        onAddMentions={addMentions}
        onAddTags={addTags}
        roomId={saved?.room?.id ?? state.roomId ?? undefined}
      />
    </ValidationWrapper>
  );
}
