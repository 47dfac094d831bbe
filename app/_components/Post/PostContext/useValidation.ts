import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import type { PendingInputs } from 'app/_helpers/unsavedWork/pendingInputs';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useLazyForm } from 'app/vantor/hooks/forms/query/useLazyForm';
import { formValueErrors, type ValidationError } from 'app/vantor/hooks/posts/formValueErrors';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { type RefObject, useCallback, useEffect, useEffectEvent, useState } from 'react';
import { findErrors } from './findErrors';
import type { EventEditMode, PostEditorState } from './types';

interface EditedPost {
  state: PostEditorState;
  saved: KnownPost | null;
}

/** The id of the post's own form, or else of the selected folder's form. */
export const formIdOf = ({ state, saved }: EditedPost) => saved?.form?.id ?? state.formId;

/** The errors that an input shows. Inputs add theirs in an effect, which precedes the provider's. */
export const shownErrors = new WeakSet<ValidationError>();

/** A hidden field has no input to show its error, so a toast does. */
function useToastForUnshown(errors: ValidationError[]) {
  const { enqueueError } = useErrorSnackbar();
  const { translate } = useTranslation();
  const toast = useEffectEvent((unshown: ValidationError[]) =>
    enqueueError(
      unshown
        .map(({ inputName, message }) => message || translate('field_invalid', { name: inputName }))
        .join(', '),
    ),
  );
  useEffect(() => {
    const unshown = errors.filter((error) => !shownErrors.has(error));
    if (unshown.length) toast(unshown);
  }, [errors]);
}

interface Validated {
  live: Readonly<RefObject<PostEditorState>>;
  inputs: PendingInputs;
  saved: KnownPost | null;
  isAdmin: boolean;
  needsRecipient: boolean;
  eventEditMode: EventEditMode;
  refreshForm: () => Promise<boolean>;
}

/** Validates a post before publishing, and holds the validation errors. */
export function useValidation({ live, inputs, refreshForm, ...checked }: Validated) {
  const { getForm } = useLazyForm();
  const { translate } = useTranslation();
  const latest = useLatest({ ...checked, translate });
  const [validationErrors, setValidationErrors] = useState<ValidationError[]>([]);
  useToastForUnshown(validationErrors);

  const validatePost = useCallback(async () => {
    // First, so that publishing sees the latest text.
    const isFinished = inputs.finish();
    const post = { state: live.current, ...latest.current };
    const formId = formIdOf(post);
    if (!formId) throw new Error('The post has no form yet');
    const result = await getForm({ formId });
    const errors = findErrors({ ...post, form: result?.getForm });
    setValidationErrors(errors);
    return isFinished && errors.length === 0;
  }, [live, inputs, latest, getForm]);

  /** The server may ask for a field that the form has only had since it was opened. */
  const translateAndSetValidationErrors = useCallback(
    async (error: unknown) => {
      const errors = formValueErrors(error);
      if (errors.length) await refreshForm();
      setValidationErrors(errors);
    },
    [refreshForm],
  );
  return { validatePost, validationErrors, translateAndSetValidationErrors };
}
