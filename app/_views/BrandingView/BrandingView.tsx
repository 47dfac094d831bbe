import { TabsHeading } from 'app/_components/ScreenHeading';
import { ScrollAdjustableTabHeader } from 'app/_components/ScrollAdjustableTabHeader/ScrollAdjustableTabHeader';
import { useHistory } from 'app/_helpers/history';
import { lazy } from 'app/_helpers/lazy';
import { Translate, useTranslate } from 'app/_translate';
import { routes } from 'app/navigation/routes';
import { Redirect } from 'app/navigation/routing/Redirect';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { Spinner } from 'lib/components/Spinner';
import { Suspense } from 'react';
import { withBrandingPageProvider } from './BrandingPageContext';
import { LogoAndBanner } from './LogoAndBanner';
import { ThemeSettings } from './ThemeSettings/ThemeSettings';

/** Lazy for the sake of the other tabs: it brings the editor of home pages. */
const HomePages = lazy(() => import('./HomePages/HomePages'));

const tabs = [
  {
    id: 'theme',
    label: <Translate id="theme" />,
    route: routes.brandingThemePage,
    component: <ThemeSettings />,
  },
  {
    id: 'logo',
    label: <Translate id="logo_and_banner" />,
    route: routes.brandingLogoPage,
    component: <LogoAndBanner />,
  },
  {
    id: 'homepage',
    label: <Translate id="homepage" />,
    route: routes.brandingHomepage,
    component: (
      <Suspense fallback={<Spinner isRelative size={40} />}>
        <HomePages />
      </Suspense>
    ),
  },
];

/** Where administrators give the app the organisation's colours, images and home pages. */
function BrandingView() {
  const { isAppAdmin } = useGetMyUserAdminLevel();
  const { pathname } = useHistory().location;
  const title = useTranslate({ id: 'customize_app' });
  if (!isAppAdmin) return <Redirect to={routes.home} />;
  const selected = tabs.findIndex(({ route }) => route === pathname);
  return (
    <ScrollAdjustableTabHeader
      tabs={tabs}
      defaultSelected={Math.max(selected, 0)}
      headerComponent={<TabsHeading text={title} />}
    />
  );
}

export default withBrandingPageProvider(BrandingView);
