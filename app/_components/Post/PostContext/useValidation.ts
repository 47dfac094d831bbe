import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useLazyForm } from 'app/vantor/hooks/forms';
import { formValueErrors, type ValidationError } from 'app/vantor/hooks/posts/formValueErrors';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { type RefObject, useCallback, useState } from 'react';
import { flushSync } from 'react-dom';
import { findMissing } from './findMissing';
import type { PostEditorState } from './types';

interface Written {
  state: PostEditorState;
  saved: KnownPost | null;
}

/** The form that a post is made from: its own, or the one of the folder chosen for it. */
export const formIdOf = ({ state, saved }: Written) => saved?.form?.id ?? state.formId;

interface Validated {
  live: Readonly<RefObject<PostEditorState>>;
  takeInputs: () => void;
  saved: KnownPost | null;
}

/** Checks a post before it is published, and holds what is wrong with it. */
export function useValidation({ live, takeInputs, saved }: Validated) {
  const { getForm } = useLazyForm();
  const latestSaved = useLatest(saved);
  const [validationErrors, setValidationErrors] = useState<ValidationError[]>([]);

  const validatePost = useCallback(async () => {
    // Whoever publishes next reads the state of the latest drawing, and the last word is to be in it.
    flushSync(takeInputs);
    const written = { state: live.current, saved: latestSaved.current };
    const formId = formIdOf(written);
    if (!formId) throw new Error('The post has no form yet');
    const answer = await getForm({ formId });
    const errors = findMissing({ ...written, form: answer?.getForm });
    setValidationErrors(errors);
    return errors.length === 0;
  }, [live, takeInputs, latestSaved, getForm]);

  const translateAndSetValidationErrors = useCallback(
    (error: unknown) => setValidationErrors(formValueErrors(error)),
    [],
  );
  return { validatePost, validationErrors, translateAndSetValidationErrors };
}
