import { CONFIG } from 'lib/config';
import { Instructions } from '../ConnectionSettings/Instructions';
import { KeyFile } from '../ConnectionSettings/KeyFile';
import type { SettingsProps } from '../ConnectionSettings/SettingsFields';
import { objectIn, withClientSecretFile } from './authServerSettings';

/** The file that Google issues for an OAuth client. */
export const ClientSecretFile = ({ settings, onChange }: SettingsProps) => (
  <>
    <Instructions
      url={CONFIG.connectionHelpUrls.googleSignIn}
      text=", upload auth setting file and provide user to impersonate"
    />
    <KeyFile
      label="Your current config:"
      content={objectIn(settings.client_secret_json).web}
      onFile={(file) => onChange(withClientSecretFile(file) ?? {})}
    />
  </>
);
