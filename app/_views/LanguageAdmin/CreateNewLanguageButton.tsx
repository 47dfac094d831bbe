import { faPlusCircle } from '@fortawesome/free-solid-svg-icons';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { Action } from 'app/_components/Modals/modalBodies/actions';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { Translate } from 'app/_translate';

/** `onCreated` loads the languages again. */
export function CreateNewLanguageButton({ onCreated }: { onCreated: () => Promise<unknown> }) {
  const { openModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  const onSave = () => {
    // The table shows a failure.
    onCreated().catch(() => {});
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
