/*
 * Edits the path of a mini app's address. The field is filled from the saved address through
 * endpointOf, and useEditedMiniApp sends it and closes the dialog. While the field is empty there
 * is no confirm button.
 */
import { ClearableInput } from 'app/_components/FormElements/ClearableInput';
import { DialogForm } from 'app/_components/Modals/modalBodies/DialogForm';
import { Translate } from 'app/_translate';
import { useSetMiniAppEndpoint } from 'app/vantor/hooks/miniApps/mutations/useSetMiniAppEndpoint';
import type { MiniApp } from 'app/vantor/hooks/miniApps/query/useMiniApps';
import { DialogButtons } from './dialogParts';
import { endpointOf, resourcesOf } from './miniAppRecord';
import { type MiniAppDialogProps, useEditedMiniApp } from './useEditedMiniApp';

/**
 * Gives the path alone, with its leading slash: an address ending in ".com/team/app" fills the
 * field with "/team/app". An address without "com/" gives an empty field.
 */
const fieldsOf = (app: MiniApp) => ({ endpoint: endpointOf(resourcesOf(app).appUrl) });

/** Sets the path under which a mini app is served. */
export default function MiniappSetEndpointBody(props: MiniAppDialogProps) {
  const { setMiniAppEndpoint } = useSetMiniAppEndpoint();
  const { fields, edit, isSaving, save } = useEditedMiniApp({
    ...props,
    name: 'endpoint',
    fieldsOf,
    send: (key, { endpoint }) => setMiniAppEndpoint({ ...key, endpoint }),
  });
  return (
    <DialogForm>
      <ClearableInput
        label={<Translate id="set_endpoint" />}
        value={fields.endpoint}
        onInputChange={(endpoint) => edit({ endpoint })}
      />
      <DialogButtons
        onClose={props.closeModal}
        isIncomplete={!fields.endpoint}
        loading={isSaving}
        onConfirm={save}
      />
    </DialogForm>
  );
}
