import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { useTranslate } from 'app/_translate';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { isNative } from 'lib/bridge';
import { isDevelopmentHost } from 'lib/developmentHost';
import { stackingLevels, styled } from 'lib/styling';
import { AppSyncActiveButton } from './AppSyncActiveButton';
import { CacheButtons } from './CacheButtons';
import { EditThemeButton } from './EditThemeButton';

const SUPPORT_ACCOUNT = 'appsupport';

/** Buttons for administrators, support and developers, in the bottom left corner, below dialogs. */
export function GlobalAdminButtons() {
  const { isDesktop } = useMobileDesktopMedia();
  const { data: user } = useUser();
  const label = useTranslate({ id: 'admin_buttons' });
  const isSupport = user?.username?.toLowerCase() === SUPPORT_ACCOUNT;
  return (
    <Row aria-label={label}>
      {isDesktop && user?.adminLevel === 'super' && <EditThemeButton />}
      {isDesktop && isSupport && <AppSyncActiveButton />}
      {isDevelopmentHost() && !isNative() && <CacheButtons />}
    </Row>
  );
}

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
