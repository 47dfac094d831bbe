import { faPencil } from '@fortawesome/free-solid-svg-icons';
import { useTranslate } from 'app/_translate';
import { ModeType, useEditThemeContext } from '../contexts/EditThemeContext';
import { AdminButton } from './AdminButton';

/** Shows, on each element that can be hidden from members, for whom it is. */
export function EditThemeButton() {
  const editTheme = useEditThemeContext();
  const title = useTranslate({ id: 'admin_edit_theme' });
  if (!editTheme) return null;
  const { mode, toggleMode } = editTheme;
  return (
    <AdminButton title={title} icon={faPencil} isOn={mode === ModeType.edit} onClick={toggleMode} />
  );
}
