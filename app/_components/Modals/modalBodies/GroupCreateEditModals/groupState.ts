import { type Keyed, keyedRows } from 'app/_components/EditedRecord/keyedRows';
import { GroupType } from 'app/types';
import type { Group } from 'app/vantor/hooks/groups/query/Group';

/** A rule that selects an attribute group's members. */
export interface UserAttributeRule {
  /** A profile field, "event" or "training"; empty for a new rule. */
  name: string;
  value: string;
}

/** Whether a directory group is an organisational unit or a security group. */
type SyncGroupType = 'ou' | 'security';

/** What the dialog edits. Fields of other types keep their values while the type changes. */
export interface GroupState {
  /** 0 for a new group. */
  id: number;
  name: string;
  type: GroupType;
  /** The group's name in the directory. */
  externalIdentifier: string;
  /** 0 while none is chosen. */
  syncSettingId: number;
  syncGroupType: SyncGroupType;
  userAttributes: Keyed<UserAttributeRule>[];
}

/** Event and course rules are named after their kind, any other rule after a profile field. */
export const ruleKindOf = ({ name }: Pick<UserAttributeRule, 'name'>) =>
  name === 'event' || name === 'training' ? name : 'profile';

/** There is one rule for each profile field, but any number of them for events and courses. */
export const rules = keyedRows<UserAttributeRule>((rule) =>
  ruleKindOf(rule) === 'profile' ? rule.name : `${rule.name} ${rule.value}`,
);

/** The starting state for a group, or for a new one. */
export const groupStateOf = (group?: Group): GroupState => ({
  id: group?.id ?? 0,
  name: group?.name ?? '',
  type: group?.type ?? GroupType.local,
  externalIdentifier: group?.syncSetting?.groupDN ?? '',
  syncSettingId: group?.syncSetting?.syncSettingId ?? 0,
  syncGroupType: 'ou',
  userAttributes: rules.stored(
    (group?.userAttributes ?? []).map(({ name, value: [value = ''] }) => ({ name, value })),
  ),
});

/** What a save sends. Only a new group's kind of directory group is known, so no other sends it. */
export function groupInputOf(state: GroupState) {
  const { id, type, name, externalIdentifier, syncSettingId, syncGroupType } = state;
  return {
    type,
    name,
    ...(type === GroupType.sync && {
      sync: {
        groupDN: externalIdentifier,
        syncSettingId,
        ...(!id && { isOUGroup: syncGroupType === 'ou' }),
      },
    }),
    ...(type === GroupType.userAttributes && {
      userAttributes: state.userAttributes.map(({ name, value }) => ({ name, value })),
    }),
  };
}

export function maySave({ name, type, externalIdentifier, userAttributes }: GroupState): boolean {
  if (!name) return false;
  if (type === GroupType.sync) return externalIdentifier !== '';
  const [first] = userAttributes;
  return type !== GroupType.userAttributes || Boolean(first?.name && first.value);
}
