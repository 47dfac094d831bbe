import { faPencil } from '@fortawesome/free-solid-svg-icons';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { useTranslate } from 'app/_translate';
import { useManagers } from 'app/vantor/hooks/user/query/useManagers';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { Glyph } from 'lib/components/Glyph';
import { routes } from '../routes';
import { TopLink } from './TopRow';

/** Link to the menu editor, for members who may use it. */
export function EditMenuLink() {
  const { isSuperAdmin, isAppAdmin } = useGetMyUserAdminLevel();
  if (isSuperAdmin) return <Pencil />;
  return isAppAdmin ? <PencilForManagers /> : null;
}

/** App administrators can only edit the menu through an account that they may switch to. */
const PencilForManagers = () => (useManagers().data.length > 0 ? <Pencil /> : null);

function Pencil() {
  const label = useTranslate({ id: 'edit_menu' });
  return (
    <ShowHideWrapper id="menu-editor">
      <TopLink to={routes.menuEditor} aria-label={label} title={label}>
        <Glyph icon={faPencil} />
      </TopLink>
    </ShowHideWrapper>
  );
}
