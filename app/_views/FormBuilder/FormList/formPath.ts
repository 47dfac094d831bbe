import { routes } from 'app/navigation/routes';
import { generatePath } from 'react-router-dom';

/** The URL of a form's editor. */
export const formPath = (formId: number) =>
  generatePath(routes.editForm, { formId: String(formId) });
