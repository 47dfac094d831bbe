/*
 * Decides who gets which admin button and pins the row to a corner of the window. The regular row
 * goes by the current user's level or name, by the window's size and by the host. The rescue row
 * goes by the user on the organisation's own server instead, so it doesn't depend on the managed
 * back end knowing the user. Each button brings its own state and action.
 */
import { faBroom, faDatabase, faPencil } from '@fortawesome/free-solid-svg-icons';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { useTranslate } from 'app/_translate';
import { usePersistor } from 'app/vantor/hooks/session/PersistorContext';
import { useUser, useUserOfOwnServer } from 'app/vantor/hooks/user/query/useUser';
import { isNative } from 'lib/bridge';
import { isDevelopmentHost } from 'lib/developmentHost';
import { stackingLevels, styled } from 'lib/styling';
import { useAppSettings } from 'lib/ui';
import { ModeType, useEditThemeContext } from '../contexts/EditThemeContext';
import { AdminButton } from './AdminButton';
import { AppSyncActiveButton } from './AppSyncActiveButton';

const SUPPORT_ACCOUNT = 'appsupport';

/**
 * Ignores case, so AppSupport matches as well. A missing user or username gives undefined, which
 * doesn't match.
 */
const isSupport = (user?: { username?: string | null }) =>
  user?.username?.toLowerCase() === SUPPORT_ACCOUNT;

/** The way back for support from a managed back end that lets nobody in. */
export function BackEndRescue() {
  const isManaged = useAppSettings().graphql_settings?.useAppSync === true;
  // Asked for only while the managed back end is on. Unlike the regular row, this one offers its
  // button in windows of every size.
  const { data: user } = useUserOfOwnServer({ skip: !isManaged });
  const label = useTranslate({ id: 'admin_buttons' });
  return <Row aria-label={label}>{isSupport(user) && <AppSyncActiveButton />}</Row>;
}

/** Buttons for administrators, support and developers, in the bottom left corner, below dialogs. */
export function GlobalAdminButtons() {
  const { isDesktop } = useMobileDesktopMedia();
  // One user can match several conditions, which are independent: the theme button needs the
  // level, the back end button the name, and the cache buttons neither.
  const { data: user } = useUser();
  const label = useTranslate({ id: 'admin_buttons' });
  return (
    <Row aria-label={label}>
      {isDesktop && user?.adminLevel === 'super' && <EditThemeButton />}
      {isDesktop && isSupport(user) && <AppSyncActiveButton />}
      {isDevelopmentHost() && !isNative() && <CacheButtons />}
    </Row>
  );
}

/** Lets developers persist the GraphQL cache across reloads, and purge it. */
function CacheButtons() {
  const persistor = usePersistor();
  const [isPersisted, setIsPersisted] = useLocalStorage(LocalStorageKey.persist, false);
  const persistLabel = useTranslate({ id: 'admin_keep_cache' });
  const purge = useTranslate({ id: 'admin_purge_cache' });
  const toggle = () => {
    // The persistor is switched first, by the old value, then the opposite is stored: from false,
    // it resumes and stores true.
    if (isPersisted) persistor?.pause();
    else persistor?.resume();
    setIsPersisted(!isPersisted);
  };
  return (
    <>
      <AdminButton title={persistLabel} icon={faDatabase} isOn={isPersisted} onClick={toggle} />
      <AdminButton title={purge} icon={faBroom} onClick={() => void persistor?.purge()} />
    </>
  );
}

/** Toggles edit mode, in which each hideable element shows who can see it. */
function EditThemeButton() {
  const editTheme = useEditThemeContext();
  const title = useTranslate({ id: 'admin_edit_theme' });
  // Outside the theme editing context there is no mode to toggle, so no button is shown.
  if (!editTheme) return null;
  const { mode, toggleMode } = editTheme;
  return (
    <AdminButton title={title} icon={faPencil} isOn={mode === ModeType.edit} onClick={toggleMode} />
  );
}

/**
 * Conditions that fail render nothing, so the row can be truly empty. It is then removed from the
 * layout, and its label isn't announced for no buttons.
 */
const Row = styled.aside`
  position: fixed;
  bottom: 0.5rem;
  left: 0.5rem;
  z-index: ${stackingLevels.adminButtons};
  display: flex;
  gap: 0.5rem;
  &:empty {
    display: none;
  }
`;
