import { faCopy } from '@fortawesome/free-solid-svg-icons';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useCopyUserPermissions } from 'app/vantor/hooks/user/mutations/useCopyUserPermissions';
import { Button } from 'lib/ui';
import type { ComponentProps } from 'react';
import { useCopyUserPermissionsContext } from './CopyUserPermissionsContext';

export const CopyButton = (props: ComponentProps<typeof Button>) => (
  <Button text={<Translate id="copy_permissions" />} rightIcon={faCopy} {...props} />
);

interface CopyUserPermissionsProps {
  toUserId?: number;
  onCopied: () => void;
}

export function CopyUserPermissionsButton({ toUserId, onCopied }: CopyUserPermissionsProps) {
  const { translate } = useTranslation();
  const { fromUserId, permissions, rooms } = useCopyUserPermissionsContext();
  const { copyUserPermissions, loading } = useCopyUserPermissions();
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const copy = async () => {
    if (!permissions || !toUserId || loading) return;
    const { data } = await copyUserPermissions({ fromUserId, toUserId, ...permissions });
    if (data?.copyUserPermissions) {
      onCopied();
      const count = permissions.rooms.length;
      enqueueSnackbar(
        rooms.hasMore
          ? translate('copied_some_rooms', { count })
          : translate('adding_group_time_disclaimer'),
      );
    } else enqueueError(<Translate id="action_failed" />);
  };
  return (
    <>
      {loading && <SavingToast message={translate('copying_permissions')} />}
      <CopyButton disabled={!permissions || !toUserId} onClick={copy} />
    </>
  );
}
