import type { Form } from '../store/forms';
import type { ContentInput } from './contentInput';

/** Whether a change only touches fields that any reader may edit inline. */
export function isReaderEditable(form: Form | undefined, { form: values, ...rest }: ContentInput) {
  const isOpen = (name: string) =>
    form?.fields.some(
      ({ name: known, security, options }) =>
        known === name && security === 'all' && Boolean(options.allowInlineEditingBlocks),
    );
  const names = Object.keys(values ?? {});
  return names.length > 0 && names.every(isOpen) && Object.keys(rest).length === 0;
}
