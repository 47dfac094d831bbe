import { Input } from 'app/_components/FormElements/Input';
import { decodeHTML } from 'app/_helpers/decodeHTML';
import { useForm } from 'app/vantor/hooks/forms';
import { useEffect } from 'react';
import { PostStateAction, usePostContextState } from '../PostContext';
import { useTypedText } from '../PostContext/pendingInputs';
import { ValidationWrapper } from './ValidationWrapper';

const REPORT_DELAY = 300;

/** The title of a post that is being written. */
export function TitleInput({ formId }: { formId?: number | null }) {
  const { data: form } = useForm({ formId });
  const { saved, preFilledPost, dispatch } = usePostContextState();
  const reportTitle = useTypedText(
    (title) => dispatch({ type: PostStateAction.updateContent, contentUpdates: { title } }),
    REPORT_DELAY,
  );

  const preFilledTitle = preFilledPost?.content?.title;
  useEffect(() => {
    // A title that is absent must not make the new post look begun.
    if (preFilledTitle) reportTitle(preFilledTitle);
  }, [preFilledTitle, reportTitle]);

  if (!form) return null;
  return (
    <ValidationWrapper inputName="title">
      <Input
        required
        padded
        label={form.options.titleLabel || 'Title'}
        defaultValue={decodeHTML(saved?.content?.title ?? preFilledTitle ?? '')}
        onChange={({ target }) => reportTitle(target.value)}
      />
    </ValidationWrapper>
  );
}
