import { useTranslation } from 'app/_translate/TranslationContext';
import { CONFIG } from 'lib/config';
import { Instructions } from '../ConnectionSettings/Instructions';
import { KeyFile } from '../ConnectionSettings/KeyFile';
import type { SettingsProps } from '../ConnectionSettings/SettingsFields';

export const AzureInstructions = () => {
  const { translate } = useTranslation();
  return (
    <Instructions
      url={CONFIG.connectionHelpUrls.azureSync}
      text={translate('connection_help_tenant')}
    />
  );
};

/** The key file of a service account. A new file replaces the whole old one. */
export const GoogleKeyFile = ({ settings, onChange }: SettingsProps) => {
  const { translate } = useTranslation();
  return (
    <>
      <Instructions
        url={CONFIG.connectionHelpUrls.googleSync}
        text={translate('connection_help_key_file')}
      />
      <KeyFile
        label={translate('connection_current_auth')}
        content={settings.auth_config}
        settingsIn={(file) => (Object.keys(file).length ? { auth_config: file } : undefined)}
        onChange={onChange}
      />
    </>
  );
};
