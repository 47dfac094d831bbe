import type { ConnectionSettings, SyncSetting } from 'app/vantor/hooks/settings/query/ExternalSync';

/** A sync's kind and connection. Every save sends all of it. */
export interface SyncDraft {
  type: string;
  authServerId: number | null;
  /** Holds the stored secrets. Null if the platform has no settings for this kind. */
  settings: ConnectionSettings | null;
}

export const draftOf = ({
  type = '',
  authServerId = null,
  typeSpecificProps = {},
}: Partial<SyncSetting> = {}): SyncDraft => ({ type, authServerId, settings: typeSpecificProps });

/** Replaces or adds settings; the other keys stay. */
export const withSettings = (draft: SyncDraft, changed: ConnectionSettings): SyncDraft => ({
  ...draft,
  settings: { ...draft.settings, ...changed },
});

/** No setting of one kind may end up in a sync of another. */
export const ofKind = (draft: SyncDraft, type: string): SyncDraft => ({
  ...draft,
  type,
  settings: {},
});
