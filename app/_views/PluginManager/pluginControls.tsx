import { faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { Checkbox, CheckboxVariant } from 'app/_components/FormElements/Checkbox';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { Translate, useTranslate } from 'app/_translate';
import { useDeletePlugin } from 'app/vantor/hooks/plugins/mutations/useDeletePlugin';
import { useSetPluginActive } from 'app/vantor/hooks/plugins/mutations/useSetPluginActive';
import { useSetPluginInactive } from 'app/vantor/hooks/plugins/mutations/useSetPluginInactive';
import { Icon } from 'lib/components/Icon';
import type { ReactNode } from 'react';

interface ActivePluginSwitchProps {
  active: boolean;
  pluginId: number;
  label?: ReactNode;
}

/** Moves only once the server has responded. */
export function ActivePluginSwitch({ active, pluginId, label }: ActivePluginSwitchProps) {
  const { setPluginActive } = useSetPluginActive({ pluginId });
  const { setPluginInactive } = useSetPluginInactive({ pluginId });
  return (
    <Checkbox
      inlineLabel
      fullWidth={false}
      variant={CheckboxVariant.switch}
      label={label ?? <Translate id="active" />}
      checked={active}
      onChange={({ target }) => (target.checked ? setPluginActive() : setPluginInactive())}
    />
  );
}

interface DeletePluginIconProps {
  pluginId: number;
  onDeleted: () => void;
}

export function DeletePluginIcon({ pluginId, onDeleted }: DeletePluginIconProps) {
  const { deletePlugin } = useDeletePlugin({ pluginId });
  const { openModal } = useModal();
  const title = useTranslate({ id: 'delete' });
  const remove = async () => {
    await deletePlugin();
    onDeleted();
  };
  const confirm = () =>
    openModal(
      ModalType.confirmAction,
      {},
      {
        message: <Translate id="delete_plugin_confirm_message" />,
        confirmButtonText: title,
        confirmAction: () => void remove(),
      },
    );
  return <Icon icon={faTrashCan} title={title} onClick={confirm} />;
}
