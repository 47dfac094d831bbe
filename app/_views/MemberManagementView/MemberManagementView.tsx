import { faUsers } from '@fortawesome/free-solid-svg-icons';
import { FailureBoundary } from 'app/_components/FailureBoundary';
import { ModalProvider } from 'app/_components/Modals/ModalProvider';
import { TabsHeading } from 'app/_components/ScreenHeading';
import { ScrollAdjustableTabHeader } from 'app/_components/ScrollAdjustableTabHeader/ScrollAdjustableTabHeader';
import { useHistory } from 'app/_helpers/history';
import { Translate, useTranslate } from 'app/_translate';
import { routes } from 'app/navigation/routes';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { Spinner } from 'lib/components/Spinner';
import { Suspense, useMemo } from 'react';
import { managementTabs } from './tabs';

/** Manages members, groups, directories and sign-in servers. The URL's hash selects the tab. */
export default function MemberManagementView() {
  const { isAppAdmin, isAppSupport } = useGetMyUserAdminLevel();
  const hasAllTabs = isAppAdmin || isAppSupport;
  const { hash } = useHistory().location;
  const title = useTranslate({ id: 'member_management' });
  const tabs = useMemo(
    () =>
      managementTabs
        .filter(({ isForAdministrators }) => hasAllTabs || !isForAdministrators)
        .map(({ labelId, hash, component: Content, ...tab }) => ({
          ...tab,
          hash: `#${hash}`,
          route: `${routes.memberManagement}#${hash}`,
          label: <Translate id={labelId} />,
          component: (
            <FailureBoundary>
              {/* A tab's dialogs leave with it, as Back may only change the hash. */}
              <ModalProvider>
                <Suspense fallback={<Spinner isRelative size={40} />}>
                  <Content />
                </Suspense>
              </ModalProvider>
            </FailureBoundary>
          ),
        })),
    [hasAllTabs],
  );
  const selected = Math.max(
    tabs.findIndex((tab) => tab.hash === hash),
    0,
  );
  return (
    <ScrollAdjustableTabHeader
      hasManyTabs
      tabs={tabs.map(({ hash: _, ...tab }) => tab)}
      defaultSelected={selected}
      headerComponent={<TabsHeading icon={faUsers} text={title} />}
    />
  );
}
