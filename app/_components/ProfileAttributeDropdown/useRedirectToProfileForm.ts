import { useHistory } from 'app/_helpers/history';
import { routes } from 'app/navigation/routes';
import { useAppSettings } from 'lib/ui';
import { generatePath } from 'react-router-dom';
import { useModal } from '../Modals/ModalContext';

/** Leaves the current dialog for the editor of the profile form. Undefined if there is no such form. */
export function useRedirectToProfileForm() {
  const { profile_form_id } = useAppSettings();
  const { closeModal } = useModal();
  const { push } = useHistory();
  const redirectToProfileForm = () => {
    void push(generatePath(routes.editForm, { formId: String(profile_form_id) }));
    closeModal();
  };
  return { redirectToProfileForm: profile_form_id ? redirectToProfileForm : undefined };
}
