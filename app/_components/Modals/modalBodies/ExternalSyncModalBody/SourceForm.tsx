import { Input } from 'app/_components/FormElements/Input';
import { T6 } from 'lib/styling';
import type { Dispatch, SetStateAction } from 'react';
import { RawSettings } from '../ConnectionSettings/RawSettings';
import { SettingsFields } from '../ConnectionSettings/SettingsFields';
import { type SyncDraft, withSettings } from './syncDraft';
import { syncForms, typeOptions } from './syncKinds';

export interface DraftProps {
  draft: SyncDraft;
  setDraft: Dispatch<SetStateAction<SyncDraft>>;
}

/** The connection settings that a kind of directory needs. */
export function SourceForm({ draft: { type, settings }, setDraft }: DraftProps) {
  const form = syncForms.get(type);
  if (form) {
    return (
      <SettingsFields
        key={type}
        {...form}
        settings={settings ?? {}}
        onChange={(changed) => setDraft((latest) => withSettings(latest, changed))}
      />
    );
  }
  if (!settings) {
    const label = typeOptions.find(({ value }) => value === type)?.label;
    return label ? <T6>{label} type setup is currently not available.</T6> : null;
  }
  return (
    <>
      <Input
        autoFocus
        label="Sync Type"
        value={type}
        onChange={({ target }) => setDraft((latest) => ({ ...latest, type: target.value }))}
      />
      <RawSettings
        keepsRemoved
        label="Custom settings:"
        settings={settings}
        onChange={(edited) => setDraft((latest) => ({ ...latest, settings: edited }))}
      />
    </>
  );
}
