import { FieldType } from 'app/_components/Post/fieldTypes/FieldType';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostStateAction } from 'app/_components/Post/PostContext/reducer';
import { useForm } from 'app/vantor/hooks/forms/query/useForm';
import { useEffect, useEffectEvent, useRef } from 'react';

/** When the form changes, moves the main text to the new form's field, whatever that is named. */
export function useCarriedText() {
  const { state, dispatch } = usePostContextState();
  const { data: form } = useForm({ formId: state.formId });
  const name = form?.fields.find(({ type }) => type === FieldType.textarea)?.name;
  const lastName = useRef(name);

  const move = useEffectEvent((from: string, to: string) => {
    const { [from]: text, ...others } = state.content?.form ?? {};
    if (!text) return;
    const contentUpdates = { form: { ...others, [to]: { value: text.value } } };
    dispatch({ type: PostStateAction.updateContent, contentUpdates });
  });
  useEffect(() => {
    if (!name) return;
    if (lastName.current && lastName.current !== name) move(lastName.current, name);
    lastName.current = name;
  }, [name]);
}
