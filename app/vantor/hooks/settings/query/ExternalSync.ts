import { parseJSON } from 'app/_helpers/parseJSON';
import type {
  authSettingFieldsFragment,
  syncSettingFieldsFragment,
} from 'app/vantor/gql/generated/operations';

/** Connection settings. Their keys depend on the kind, and some values are secrets. */
export type ConnectionSettings = Record<string, unknown>;

/** An authentication server, through which members sign in. */
export interface AuthSetting extends Omit<authSettingFieldsFragment, 'typeSpecificProps'> {
  typeSpecificProps?: ConnectionSettings | null;
}

/** A directory that members are taken from. */
export interface SyncSetting extends Omit<syncSettingFieldsFragment, 'typeSpecificProps'> {
  typeSpecificProps?: ConnectionSettings | null;
}

export type SyncUserAttribute = SyncSetting['userAttributes'][number];
export type SyncUserExclusionOption = SyncSetting['userExclusionOptions'][number];

/** A record from a mutation's result, which skips the cache's parsing. */
export const withParsedSettings = <Stored extends { typeSpecificProps?: unknown }>(
  stored: Stored,
) => ({
  ...stored,
  typeSpecificProps: parseJSON(stored.typeSpecificProps) as ConnectionSettings | null,
});
