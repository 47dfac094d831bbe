import { FieldType } from 'app/_components/Post/fieldTypes/FieldType';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostStateAction } from 'app/_components/Post/PostContext/reducer';
import type { Form } from 'app/vantor/hooks/forms/query/Form';
import { useForm } from 'app/vantor/hooks/forms/query/useForm';
import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * When the post gets another form, moves the main text to the first text field. It stays where it is
 * if there is a field of the same name. `receiveForm` follows changes to the form itself.
 */
export function useCarriedText() {
  const { state, dispatch } = usePostContextState();
  const { data: form } = useForm({ formId: state.formId });
  const lastName = useRef('');

  const carry = useEffectEvent(({ fields }: Form) => {
    const names = fields.filter(({ type }) => type === FieldType.textarea).map(({ name }) => name);
    const from = lastName.current;
    const [to] = names;
    if (!to || names.includes(from)) return;
    lastName.current = to;
    const { [from]: text, ...others } = state.content?.form ?? {};
    if (!text) return;
    const contentUpdates = { form: { ...others, [to]: { value: text.value } } };
    dispatch({ type: PostStateAction.updateContent, contentUpdates });
  });
  useEffect(() => {
    if (form) carry(form);
  }, [form]);
}
