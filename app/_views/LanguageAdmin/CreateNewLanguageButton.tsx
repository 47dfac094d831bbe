import { faPlusCircle } from '@fortawesome/free-solid-svg-icons';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { Action } from 'app/_components/Modals/modalBodies/actions';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { Translate } from 'app/_translate';
import { useAvailableLanguages } from 'app/vantor/hooks/settings/query/useAvailableLanguages';

export function CreateNewLanguageButton() {
  const { openModal, closeModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  const { refetch } = useAvailableLanguages();
  const onSave = () => {
    // A failure shows in the table, which uses the same query.
    refetch().catch(() => {});
    closeModal();
    enqueueSnackbar(<Translate id="created_new_language" />);
  };
  const title = <Translate id="create_new_language" />;
  return (
    <Action
      text={title}
      rightIcon={faPlusCircle}
      onClick={() => openModal(ModalType.createNewLanguage, { title }, { onSave })}
    />
  );
}
