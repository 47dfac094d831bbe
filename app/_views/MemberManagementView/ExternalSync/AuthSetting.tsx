import { faKey, faLock } from '@fortawesome/free-solid-svg-icons';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useTranslate } from 'app/_translate';
import { useDeleteAuthServer } from 'app/vantor/hooks/settings/mutations/useDeleteAuthServer';
import type { AuthSetting as AuthServer } from 'app/vantor/hooks/settings/query/ExternalSync';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { Icon } from 'lib/components/Icon';
import { ConnectionCard, DeleteIcon, EditIcon } from './ConnectionCard';

/** A server through which members sign in. */
export function AuthSetting({ setting }: { setting: AuthServer }) {
  const { name, userCount, locked } = setting;
  const { isAppSupport } = useGetMyUserAdminLevel();
  const { deleteAuthServer } = useDeleteAuthServer({ authServerId: setting.id });
  const { openModal } = useModal();
  const lockedText = useTranslate({ id: 'auth_server_locked' });
  return (
    <ConnectionCard
      icon={faKey}
      name={name ?? ''}
      text={`${userCount} users`}
      isInUse={userCount > 0}
    >
      {locked && <Icon icon={faLock} title={lockedText} />}
      {!locked && isAppSupport && (
        <>
          <EditIcon
            onClick={() => openModal(ModalType.authServer, { noPadding: true }, { setting })}
          />
          <DeleteIcon
            message="You are about to delete this Auth Server. Are you sure?"
            onDelete={deleteAuthServer}
          />
        </>
      )}
    </ConnectionCard>
  );
}
