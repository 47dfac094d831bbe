import { faKey, faLock } from '@fortawesome/free-solid-svg-icons';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useDeleteAuthServer } from 'app/vantor/hooks/settings/mutations/useDeleteAuthServer';
import type { AuthSetting as AuthServer } from 'app/vantor/hooks/settings/query/ExternalSync';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { Icon } from 'lib/components/Icon';
import { ConnectionCard, DeleteIcon, EditIcon } from './ConnectionCard';

/** A server through which members sign in. */
export function AuthSetting({ setting }: { setting: AuthServer }) {
  const { translate } = useTranslation();
  const { name, userCount, locked } = setting;
  const { isAppSupport } = useGetMyUserAdminLevel();
  const { deleteAuthServer } = useDeleteAuthServer({ authServerId: setting.id });
  const { openModal } = useModal();
  return (
    <ConnectionCard
      icon={faKey}
      name={name ?? ''}
      text={translate('auth_server_users', { smart_count: userCount })}
      isInUse={userCount > 0}
    >
      {locked && <Icon icon={faLock} title={translate('auth_server_locked')} />}
      {!locked && isAppSupport && (
        <>
          <EditIcon
            onClick={() => openModal(ModalType.authServer, { noPadding: true }, { setting })}
          />
          <DeleteIcon
            message={translate('auth_server_delete_question')}
            consequence={
              userCount > 0 && translate('auth_server_delete_users', { smart_count: userCount })
            }
            onDelete={deleteAuthServer}
          />
        </>
      )}
    </ConnectionCard>
  );
}
