import { useTranslation } from 'app/_translate/TranslationContext';
import { CONFIG } from 'lib/config';
import { Instructions } from '../ConnectionSettings/Instructions';
import { KeyFile } from '../ConnectionSettings/KeyFile';
import type { SettingsProps } from '../ConnectionSettings/SettingsFields';
import { objectIn, withClientSecretFile } from './authServerSettings';

/** The file that Google issues for an OAuth client. */
export const ClientSecretFile = ({ settings, onChange }: SettingsProps) => {
  const { translate } = useTranslation();
  return (
    <>
      <Instructions
        url={CONFIG.connectionHelpUrls.googleSignIn}
        text={translate('connection_help_key_file')}
      />
      <KeyFile
        label={translate('connection_current_config')}
        content={objectIn(settings.client_secret_json).web}
        settingsIn={withClientSecretFile}
        onChange={onChange}
      />
    </>
  );
};
