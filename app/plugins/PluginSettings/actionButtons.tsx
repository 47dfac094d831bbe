import { faFloppyDisk } from '@fortawesome/free-solid-svg-icons';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { type PhraseId, Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useCreatePlugin } from 'app/vantor/hooks/plugins/mutations/useCreatePlugin';
import { useUpdatePlugin } from 'app/vantor/hooks/plugins/mutations/useUpdatePlugin';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { usePluginSettings } from './PluginSettingsContext';
import { requestOf } from './workingCopy';

interface ActionProps {
  /** Called once the server has stored the plugin. */
  onCancel?: () => void;
}

interface CreateProps extends ActionProps {
  onCreated?: (pluginId: number) => void;
}

export function CreatePluginButton({ onCreated, onCancel }: CreateProps) {
  const { translate } = useTranslation();
  const { pluginId = 0 } = usePluginSettings();
  const { createPlugin } = useCreatePlugin();
  const { updatePlugin } = useUpdatePlugin({ pluginId });
  return (
    <SubmitButton
      labelId="create_plugin"
      successText={translate('plugin_created')}
      send={async (copy) => {
        const plugin = pluginId
          ? (await updatePlugin(requestOf(copy, 'update'))).data?.updatePlugin
          : (await createPlugin(requestOf(copy, 'create'))).data?.createPlugin;
        if (plugin) onCreated?.(plugin.id);
        return plugin;
      }}
      onCancel={onCancel}
    />
  );
}

export function SaveButton({ onCancel }: ActionProps) {
  const { translate } = useTranslation();
  const { pluginId = 0 } = usePluginSettings();
  const { updatePlugin } = useUpdatePlugin({ pluginId });
  return (
    <SubmitButton
      labelId="save"
      successText={translate('plugin_updated')}
      send={async (copy) => (await updatePlugin(requestOf(copy, 'update'))).data?.updatePlugin}
      onCancel={onCancel}
    />
  );
}

interface SubmitButtonProps extends ActionProps {
  labelId: PhraseId;
  successText: string;
  /** Resolves to the stored plugin. */
  send: (copy: Parameters<typeof requestOf>[0]) => Promise<unknown>;
}

function SubmitButton({ labelId, successText, send, onCancel }: SubmitButtonProps) {
  const settings = usePluginSettings();
  const latest = useLatest(settings);
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();

  const submit = async () => {
    const isSaved = await settings.save(async (changes, fields) => {
      const { type, hasACLChanged } = latest.current;
      const copy = { ...fields, type, hasACLChanged: hasACLChanged || Boolean(changes.acl) };
      const isStored = Boolean(await send(copy));
      if (isStored) enqueueSnackbar(successText);
      else enqueueError(<Translate id="plugin_not_saved" />);
      return isStored;
    });
    if (isSaved) onCancel?.();
  };

  if (!settings.hasChanged) return null;
  return (
    <FrameButton width="auto" rightIcon={faFloppyDisk} loading={settings.isSaving} onClick={submit}>
      <Translate id={labelId} />
    </FrameButton>
  );
}

export const FrameButton = styled(Button)`
  flex: none;
  padding: 0 ${({ rightIcon }) => (rightIcon ? 0 : '0.75rem')} 0 0.75rem;
`;
