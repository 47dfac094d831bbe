import { ClearableInput } from 'app/_components/FormElements/ClearableInput';
import { DialogForm } from 'app/_components/Modals/modalBodies/DialogForm';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { Translate } from 'app/_translate';
import { useSetMiniAppEndpoint } from 'app/vantor/hooks/miniApps/mutations/useSetMiniAppEndpoint';
import { useState } from 'react';
import { DialogButtons } from './dialogParts';
import { endpointOf } from './miniAppRecord';

interface MiniappSetEndpointBodyProps {
  appUrl: string;
  accountId: number;
  miniAppId: number;
  /** Resolves to whether the dialog is done. */
  onSuccess: () => Promise<boolean>;
  closeModal: () => void;
}

/** Sets the path under which a mini app is served. */
export default function MiniappSetEndpointBody({
  appUrl,
  accountId,
  miniAppId,
  onSuccess,
  closeModal,
}: MiniappSetEndpointBodyProps) {
  const [endpoint, setEndpoint] = useState(() => endpointOf(appUrl));
  const { setMiniAppEndpoint, loading } = useSetMiniAppEndpoint();
  const save = useSingleFlight(async () => {
    await setMiniAppEndpoint({ accountId, miniAppId, endpoint });
    if (await onSuccess()) closeModal();
  });
  return (
    <DialogForm>
      <ClearableInput
        label={<Translate id="set_endpoint" />}
        value={endpoint}
        onInputChange={setEndpoint}
      />
      <DialogButtons
        onClose={closeModal}
        isIncomplete={!endpoint}
        loading={loading}
        onConfirm={save}
      />
    </DialogForm>
  );
}
