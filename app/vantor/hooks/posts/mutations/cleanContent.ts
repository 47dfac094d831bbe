import type { Attachment } from '../KnownPost';

type WrittenAttachment = Partial<Attachment> & { deleted?: boolean };

/** The parts of a working copy's content that can hold attachments. */
export interface WrittenContent {
  title?: string;
  attachments?: WrittenAttachment[];
  form?: Record<string, { value?: unknown }>;
}

const cleanAttachment = ({ id, note, thumbnailUrl, required, inline }: WrittenAttachment) => ({
  id,
  note,
  thumbnailUrl,
  required,
  inline,
});

const cleanAttachments = (attachments: WrittenAttachment[]) =>
  attachments.filter(({ deleted }) => !deleted).map(cleanAttachment);

const isAttachmentList = (value: unknown): value is WrittenAttachment[] =>
  Array.isArray(value) && Object.hasOwn(value[0] ?? {}, 'type');

const cleanForm = (form: NonNullable<WrittenContent['form']>) =>
  Object.fromEntries(
    Object.entries(form).map(([name, { value }]) => [
      name,
      { name, value: isAttachmentList(value) ? cleanAttachments(value) : value },
    ]),
  );

/** Prepares content for publishing: drops deleted attachments and strips the others. */
export const cleanContent = ({ attachments, form, ...rest }: WrittenContent) => ({
  ...rest,
  ...(attachments && { attachments: cleanAttachments(attachments) }),
  ...(form && { form: cleanForm(form) }),
});
