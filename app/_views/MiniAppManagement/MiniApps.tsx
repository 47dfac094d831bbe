/*
 * Lists the mini apps of the account chosen in the context, with buttons to create one and to
 * refresh. The query lives in MiniAppsList, and its refetch is handed to the create button and to
 * each card, so that changes made there can update the same list. Each card has its own failure
 * boundary, so one record that fails to render doesn't take the others down.
 */
import { faSync } from '@fortawesome/free-solid-svg-icons';
import { FailureBoundary } from 'app/_components/FailureBoundary';
import { HorizontalLine } from 'app/_components/FormElements/HorizontalLine';
import { LoadFailure } from 'app/_components/LoadFailure';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { Translate, useTranslate } from 'app/_translate';
import { Section, StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/Section';
import { useMiniApps } from 'app/vantor/hooks/miniApps/query/useMiniApps';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { DIALOG_WIDTH } from './dialogParts';
import { MiniApp } from './MiniApp';
import { useMiniAppContext } from './MiniAppContext';

/** The mini apps of the chosen account. */
export function MiniApps() {
  const { selectedAccount } = useMiniAppContext();
  // 0 stands for no account, so no list is mounted and nothing is requested for it.
  if (!selectedAccount) return null;
  return (
    <Section>
      <StyledLabel label={<Translate id="miniapps" />} />
      {/* With the key, a late response refreshes the list of the account that it belongs to. */}
      <MiniAppsList key={selectedAccount} accountId={selectedAccount} />
    </Section>
  );
}

interface CreateMiniAppButtonProps {
  accountId: number;
  refetch: () => Promise<unknown>;
}

function CreateMiniAppButton({ accountId, refetch }: CreateMiniAppButtonProps) {
  const { openModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  // Belongs to the account whose button opened the dialog, as refetch comes from that list. It
  // must not rely on the dialog, which is closed by the time it runs.
  const miniAppCreatedCB = () => {
    // The message doesn't wait for the reload, since the app exists either way. The empty catch
    // prevents an unhandled rejection; a failed load is shown through the query's error in
    // MiniAppsList.
    refetch().catch(() => {});
    enqueueSnackbar(<Translate id="miniapp_created" />);
  };
  // The last argument holds the props meant for the dialog. closeModal, which the dialog also
  // needs, is not among them and has to come from the modal code.
  const open = () =>
    openModal(
      ModalType.createMiniApp,
      { title: <Translate id="create_miniapp" />, width: DIALOG_WIDTH, permanent: 'form' },
      { accountId, miniAppCreatedCB },
    );
  return <Button secondary center onClick={open} text={<Translate id="create_miniapp" />} />;
}

function MiniAppsList({ accountId }: { accountId: number }) {
  // Loading, error and data are shown independently, so a list that is already there can stay
  // visible beside the spinner or a failure. The boundary around a card takes the record as its
  // reset key, so a newly loaded record is a new key.
  const { data, loading, error, refetch } = useMiniApps({ accountId });
  const refreshLabel = useTranslate({ id: 'refresh' });
  return (
    <>
      <CreateMiniAppButton accountId={accountId} refetch={refetch} />
      <HorizontalLine />
      <Toolbar>
        {loading && (
          <Spinner isRelative noPadding size={40} text={<Translate id="loading_mini_apps" />} />
        )}
        <Button
          tertiary
          center
          width="2.5rem"
          rightIcon={faSync}
          title={refreshLabel}
          onClick={() => refetch().catch(() => {})}
        />
      </Toolbar>
      {error && <LoadFailure error={error} onRetry={refetch} />}
      {/* Gets the focus after a deletion. */}
      <div tabIndex={-1} style={{ outline: 0 }}>
        {data?.map((app) => (
          <FailureBoundary key={app.id} resetKey={app}>
            <MiniApp app={app} refetchList={refetch} />
          </FailureBoundary>
        ))}
      </div>
    </>
  );
}

/** As high with the spinner as without, so that a refresh moves nothing. */
const Toolbar = styled.div`
  display: flex;
  align-items: center;
  justify-content: flex-end;
  gap: 1rem;
  margin-bottom: 0.5rem;
`;
