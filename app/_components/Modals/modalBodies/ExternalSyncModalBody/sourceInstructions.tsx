import { CONFIG } from 'lib/config';
import { Instructions } from '../ConnectionSettings/Instructions';
import { KeyFile } from '../ConnectionSettings/KeyFile';
import type { SettingsProps } from '../ConnectionSettings/SettingsFields';

export const AzureInstructions = () => (
  <Instructions url={CONFIG.connectionHelpUrls.azureSync} text=" and provide Tenant ID" />
);

/** The key file of a service account. A new file replaces the whole old one. */
export const GoogleKeyFile = ({ settings, onChange }: SettingsProps) => (
  <>
    <Instructions
      url={CONFIG.connectionHelpUrls.googleSync}
      text=", upload auth setting file and provide user to impersonate"
    />
    <KeyFile
      label="Your current auth config:"
      content={settings.auth_config}
      onFile={(file) => onChange({ auth_config: file })}
    />
  </>
);
