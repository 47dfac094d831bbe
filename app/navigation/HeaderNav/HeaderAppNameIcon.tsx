/*
 * Shows the app's logo, linked to the home screen, beside its name. The name and the fallback
 * logos come from the app settings, while a header logo plugin can supply its own image. Either
 * part can be hidden by its show/hide setting. The right-click handler sits on the row around
 * both, so it works on the logo and the name alike.
 */
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { useTranslate } from 'app/_translate';
import { routes } from 'app/navigation/routes';
import { useHeaderLeftLogo } from 'app/vantor/hooks/plugins/kinds/useHeaderLeftLogo';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { styled, T4 } from 'lib/styling';
import { useAppSettings } from 'lib/ui';
import type { MouseEvent } from 'react';
import { Link } from 'react-router-dom';

/** Logo and name of the app. For the support account, a right-click opens the app info. */
export function HeaderAppNameIcon() {
  const { app_name, app_logo, app_icon_url } = useAppSettings();
  const { isHeaderLeftLogoActive, loading, data } = useHeaderLeftLogo();
  const { isAppSupport } = useGetMyUserAdminLevel();
  const { openModal } = useModal();
  const title = useTranslate({ id: 'app_info' });

  const ownLogo = isHeaderLeftLogoActive ? app_logo : app_icon_url;
  // The plugin's image wins. Without one, an active plugin leads to app_logo and an inactive one
  // to app_icon_url. The image isn't rendered until the plugin has loaded, so a fallback doesn't
  // flash first.
  const logo = data[0]?.typeSpecificProps?.logoSrc || ownLogo;
  const showAppInfo = (event: MouseEvent) => {
    // Returns before preventDefault, so that other members keep the browser's own context menu.
    if (!isAppSupport) return;
    event.preventDefault();
    openModal(ModalType.appInfo, { title });
  };
  return (
    <Row onContextMenu={showAppInfo}>
      <ShowHideWrapper id="app-logo">
        <LogoLink to={routes.home}>
          {!loading && <Logo src={logo} alt={`AppName: ${app_name}`} />}
        </LogoLink>
      </ShowHideWrapper>
      <ShowHideWrapper id="app-name">
        <Name>{app_name}</Name>
      </ShowHideWrapper>
    </Row>
  );
}

/**
 * Flex items don't shrink below their content by default. Both zero minimums are needed for a long
 * name to be cut off instead of pushing the header wider.
 */
const Row = styled.div`
  display: flex;
  flex: 1;
  align-items: center;
  gap: 0.5rem;
  min-width: 0;

  > :last-child {
    min-width: 0;
  }
`;

/** Reserves a square, the usual logo shape, so that the name doesn't shift when it loads. */
const LogoLink = styled(Link)`
  display: flex;
  min-width: 2.8125rem;
  height: min(2.8125rem, ${({ theme }) => theme.dimensions.headerHeight});
  border-radius: 0.375rem;
  color: inherit;

  &:focus-visible {
    outline: 2px solid currentColor;
  }
`;

/**
 * Wide logos may outgrow the reserved square, up to 40% of the window's width, but not the link's
 * height.
 */
const Logo = styled.img`
  max-width: 40vw;
  max-height: 100%;
  object-fit: contain;
`;

const Name = styled(T4)`
  display: block;
  overflow: hidden;
  color: ${({ theme }) => theme.color.primaryText};
  text-overflow: ellipsis;
  white-space: nowrap;
`;
