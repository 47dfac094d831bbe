import { Input } from 'app/_components/FormElements/Input';
import { useDebouncedInput } from 'app/_helpers/unsavedWork/useDebouncedInput';
import { useTranslate } from 'app/_translate';
import { useValueText } from 'app/_translate/useValueText';
import { useForm } from 'app/vantor/hooks/forms/query/useForm';
import { decodeHTML } from 'lib/decodeHTML';
import { useEffect, useEffectEvent, useState } from 'react';
import { UNTITLED } from '../PostContext/findErrors';
import { usePostContextState } from '../PostContext/PostContext';
import { PostStateAction } from '../PostContext/reducer';
import { ValidationWrapper } from './ValidationWrapper';

const REPORT_DELAY = 300;

/** The title of a post that is being written. */
export function TitleInput({ formId }: { formId?: number | null }) {
  const { data: form } = useForm({ formId });
  const defaultLabel = useTranslate({ id: 'post_title' });
  const textOfValue = useValueText();
  const { state, saved, preFilledPost, dispatch } = usePostContextState();
  /** What hasn't been reported yet. */
  const [typed, setTyped] = useState<string>();
  const reportTitle = useDebouncedInput((title: string) => {
    dispatch({ type: PostStateAction.updateContent, contentUpdates: { title } });
    setTyped(undefined);
  }, REPORT_DELAY);

  const given = saved?.content?.title ?? preFilledPost?.content?.title;
  const title =
    typed ?? state.content?.title ?? (given === UNTITLED ? '' : decodeHTML(given ?? ''));
  const reportPreFilled = useEffectEvent(() => {
    if (!saved && !state.content?.title && title) dispatch({ type: PostStateAction.preset, title });
  });
  useEffect(() => reportPreFilled(), []);

  if (!form) return null;
  const { titleLabel } = form.options;
  return (
    <ValidationWrapper inputName="title">
      <Input
        required
        padded
        label={titleLabel ? textOfValue(titleLabel) : defaultLabel}
        value={title}
        onChange={({ target }) => {
          setTyped(target.value);
          reportTitle(target.value);
        }}
      />
    </ValidationWrapper>
  );
}
