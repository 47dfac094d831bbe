import { routes } from 'app/navigation/routes';
import { useAppSettings } from 'lib/ui';
import { generatePath } from 'react-router-dom';
import { useFollowLink } from '../Modals/useFollowLink';

/** Leaves the current dialog for the editor of the profile form. Undefined if there is no such form. */
export function useRedirectToProfileForm() {
  const { profile_form_id } = useAppSettings();
  const followLink = useFollowLink();
  const redirectToProfileForm = () =>
    followLink(generatePath(routes.editForm, { formId: String(profile_form_id) }));
  return { redirectToProfileForm: profile_form_id ? redirectToProfileForm : undefined };
}
