/*
 * Loads a form with its folders and decides what the edit dialog shows: a spinner, a load failure,
 * or a warning with links. If no warning is needed, an effect closes the dialog and goes to the
 * editor.
 */
import { LoadFailure } from 'app/_components/LoadFailure';
import { useModal } from 'app/_components/Modals/ModalContext';
import { useHistory } from 'app/_helpers/history';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useFormWithFolders } from 'app/vantor/hooks/forms/query/useFormWithFolders';
import { Spinner } from 'lib/components/Spinner';
import { useEffect, useRef } from 'react';
import { FolderLinks, folderCountOf, folderWord, liveFoldersOf, Warning } from './FormFolders';
import { formPath } from './formPath';

/**
 * A count of 50 is shown as it is, 51 as "50+". The word after it still gets the full count.
 */
const MOST_SHOWN = 50;

/** Warns that editing a form changes the folders that use it. Without any, it opens the editor. */
export function ConfirmFormEdit({ formId }: { formId: number }) {
  const { translate } = useTranslation();
  const { data: form, loading, error, refetch } = useFormWithFolders({ formId });
  const { closeModal } = useModal();
  const history = useHistory();
  // The effect runs again when a dependency changes, such as a new `closeModal`. Without this ref
  // the editor could be pushed twice.
  const hasLeft = useRef(false);

  const folders = form && liveFoldersOf(form);
  // Profile forms skip the warning whatever their folders. Without a form this is undefined, so
  // nothing opens before the data is there.
  const needsNoWarning = form && (form.type === 'profile' || !folders?.length);
  useEffect(() => {
    if (!needsNoWarning || hasLeft.current) return;
    hasLeft.current = true;
    closeModal();
    void history.push(formPath(formId));
  }, [needsNoWarning, closeModal, history, formId]);

  // The spinner also covers the renders between the decision to leave and the closing.
  if (loading || needsNoWarning) {
    return <Spinner isRelative size={30} text={translate('loading_form')} />;
  }
  if (!form || !folders)
    return <LoadFailure error={error} labelId="form_not_loaded" onRetry={refetch} />;

  const count = folderCountOf(form);
  const word = folderWord(translate, count);
  return (
    <>
      <Warning>
        {translate('form_is_used', { formName: form.type })}{' '}
        {count > MOST_SHOWN ? `${MOST_SHOWN}+` : count} {word}. {translate('editing_forms_warning')}{' '}
        {word}.
      </Warning>
      <FolderLinks folders={folders} onFollow={closeModal} />
    </>
  );
}
