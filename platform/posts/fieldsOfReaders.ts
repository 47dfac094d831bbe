import type { Form } from '../store/forms';
import type { WrittenContent } from './writtenContent';

/** Whether a change touches nothing but fields that every reader may set without editing the post. */
export function isForReaders(form: Form | undefined, { form: values, ...rest }: WrittenContent) {
  const isOpen = (name: string) =>
    form?.fields.some(
      ({ name: known, security, options }) =>
        known === name && security === 'all' && Boolean(options.allowInlineEditingBlocks),
    );
  const names = Object.keys(values ?? {});
  return names.length > 0 && names.every(isOpen) && Object.keys(rest).length === 0;
}
