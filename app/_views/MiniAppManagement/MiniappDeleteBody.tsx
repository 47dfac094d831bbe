import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { Translate } from 'app/_translate';
import { useDeleteMiniApp } from 'app/vantor/hooks/miniApps/mutations/useDeleteMiniApp';
import { T6 } from 'lib/styling';
import { useRef } from 'react';
import { DialogButtons } from './dialogParts';

interface MiniappDeleteBodyProps {
  accountId: number;
  miniAppId: number;
  /** Resolves to whether the dialog is done. */
  onSuccess: () => Promise<boolean>;
  closeModal: () => void;
}

/** Prompts before a mini app is deleted. */
export default function MiniappDeleteBody({
  accountId,
  miniAppId,
  onSuccess,
  closeModal,
}: MiniappDeleteBodyProps) {
  const { deleteMiniApp, loading } = useDeleteMiniApp();
  const isDeleted = useRef(false);
  const remove = useSingleFlight(async () => {
    // If only the list failed to load, another press loads it again.
    if (!isDeleted.current) await deleteMiniApp({ accountId, miniAppId });
    isDeleted.current = true;
    if (await onSuccess()) closeModal();
  });
  return (
    <>
      <T6>
        <Translate id="delete_miniapp_confirm" />
      </T6>
      <DialogButtons onClose={closeModal} loading={loading} onConfirm={remove} />
    </>
  );
}
