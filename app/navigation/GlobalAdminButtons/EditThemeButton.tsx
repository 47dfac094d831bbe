import { faPencil } from '@fortawesome/free-solid-svg-icons';
import { useTranslate } from 'app/_translate';
import { ModeType, useEditThemeContext } from '../contexts/EditThemeContext';
import { AdminButton } from './AdminButton';

/** Toggles edit mode, in which each hideable element shows who can see it. */
export function EditThemeButton() {
  const editTheme = useEditThemeContext();
  const title = useTranslate({ id: 'admin_edit_theme' });
  if (!editTheme) return null;
  const { mode, toggleMode } = editTheme;
  return (
    <AdminButton title={title} icon={faPencil} isOn={mode === ModeType.edit} onClick={toggleMode} />
  );
}
