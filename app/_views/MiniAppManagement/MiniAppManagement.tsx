/*
 * Lays out the management page: the account section, then the mini apps of the account chosen
 * there. The two share that choice through MiniAppManagementProvider and not through props. The
 * provider encloses ModalProvider, so what ModalProvider renders can read the chosen account as
 * well. FailureBoundary surrounds everything, the page title included.
 */
import { FailureBoundary } from 'app/_components/FailureBoundary';
import { ModalProvider } from 'app/_components/Modals/ModalProvider';
import { DashboardPageType } from 'app/_components/SharedDashboardComponents/DashboardPageType';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { Base } from 'app/_views/RoomViews/DashbboardPages/Pages/Base';
import { styled } from 'lib/styling';
import { Account } from './Account';
import { MiniAppManagementProvider } from './MiniAppContext';
import { MiniApps } from './MiniApps';

/** The organisation's cloud accounts, and the mini apps that run in them. */
export default function MiniAppManagement() {
  const { translate } = useTranslation();
  return (
    <FailureBoundary>
      <title>{translate('miniapp_management')}</title>
      <Scroller>
        <Base
          padded
          type={DashboardPageType.miniAppManagement}
          label={<Translate id="miniapp_management" />}
          variant="large"
        >
          <MiniAppManagementProvider>
            <ModalProvider>
              <Account />
              <MiniApps />
            </ModalProvider>
          </MiniAppManagementProvider>
        </Base>
      </Scroller>
    </FailureBoundary>
  );
}

/**
 * Fills its parent and scrolls by itself, which needs a parent of definite height.
 */
const Scroller = styled.div`
  width: 100%;
  height: 100%;
  overflow-y: auto;
`;
