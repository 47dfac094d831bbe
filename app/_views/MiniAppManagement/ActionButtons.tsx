import {
  faDatabase,
  faDesktop,
  faLink,
  faRocket,
  faTerminal,
  faTrashCan,
  faUsers,
} from '@fortawesome/free-solid-svg-icons';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { type PhraseId, Translate } from 'app/_translate';
import type { MiniApp } from 'app/vantor/hooks/miniApps/query/useMiniApps';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { DIALOG_WIDTH } from './dialogParts';
import { resourcesOf } from './miniAppRecord';

interface ActionButtonsProps {
  app: MiniApp;
  accountId: number;
  /** Requests the mini app again. */
  refetch: () => Promise<unknown>;
  refetchList: () => Promise<unknown>;
}

const frame = (titleId: PhraseId) => ({ title: <Translate id={titleId} />, width: DIALOG_WIDTH });

/** Opens a mini app's dialogs. Those that change it can only be closed by their own buttons. */
export function ActionButtons({ app, accountId, refetch, refetchList }: ActionButtonsProps) {
  const { openModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  const { hasDatabaseFields } = resourcesOf(app);

  /** For after a change: reports it once the current state is there. Resolves to whether it is. */
  const andReport =
    (messageId: PhraseId, read = refetch) =>
    async () => {
      const isRead = await read().then(
        () => true,
        () => false,
      );
      if (isRead) enqueueSnackbar(<Translate id={messageId} />);
      return isRead;
    };

  return (
    <Buttons>
      <Button
        tertiary
        withBorder
        rightIcon={faRocket}
        text={<Translate id="deploy_miniapp" />}
        onClick={() =>
          openModal(ModalType.miniappDeploy, frame('deploy_miniapp'), {
            data: app,
            accountId,
            onDeploySuccess: andReport('miniapp_containers_updated'),
          })
        }
      />
      {hasDatabaseFields && (
        <Button
          tertiary
          withBorder
          rightIcon={faDatabase}
          text={<Translate id="database_credentials" />}
          onClick={() =>
            openModal(ModalType.miniappDatabaseCredentials, frame('database_credentials'), {
              data: app,
            })
          }
        />
      )}
      <Button
        tertiary
        withBorder
        rightIcon={faTerminal}
        text={<Translate id="docker_details" />}
        onClick={() =>
          openModal(ModalType.miniappDockerDetails, frame('docker_details'), { data: app })
        }
      />
      <Button
        tertiary
        withBorder
        rightIcon={faDesktop}
        text={<Translate id="display_details" />}
        onClick={() =>
          openModal(
            ModalType.miniappDisplayDetails,
            { ...frame('display_details'), permanent: 'form' },
            { app, accountId, onSuccess: andReport('miniapp_display_details_updated') },
          )
        }
      />
      <Button
        tertiary
        withBorder
        rightIcon={faLink}
        text={<Translate id="set_endpoint" />}
        onClick={() =>
          openModal(
            ModalType.miniappSetEndpoint,
            { ...frame('set_endpoint'), permanent: 'form' },
            { app, accountId, onSuccess: andReport('miniapp_endpoint_set') },
          )
        }
      />
      <Button
        tertiary
        withBorder
        rightIcon={faUsers}
        text={<Translate id="group_permissions" />}
        onClick={() =>
          openModal(
            ModalType.miniappSetGroups,
            { ...frame('group_permissions'), permanent: 'form' },
            { app, accountId, onSuccess: andReport('miniapp_groups_permissions_set') },
          )
        }
      />
      <Button
        secondary
        rightIcon={faTrashCan}
        text={<Translate id="delete_miniapp" />}
        onClick={() =>
          openModal(
            ModalType.miniappDelete,
            { ...frame('delete_miniapp'), permanent: 'form' },
            {
              accountId,
              miniAppId: app.id,
              onSuccess: andReport('miniapp_deleted_successfully', refetchList),
            },
          )
        }
      />
    </Buttons>
  );
}

const Buttons = styled.div`
  display: grid;
  gap: 0.5rem;
`;
