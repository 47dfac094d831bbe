import type { Engine } from '../engine';
import { joinGroup, leaveGroup } from '../members/groupMembership';
import { holdsText, matchesProfile } from '../members/matchesProfile';
import { isCompleted } from '../posts/status';
import type { Store } from '../store';
import type { Group, UserAttributeRule } from '../store/groups';
import type { Member } from '../store/members';
import { hasFinished, lessonsIn } from '../training/courses';
import { groupChanged } from './groupChanged';

/** With `byOthers`, neither the member's own entries in their profile nor their own answers count. */
type Condition = (member: Member, byOthers: boolean) => boolean;

/** The name of a rule is a profile field, or says that its value is the id of an event or course. */
function conditionOf(store: Store, { name, value }: UserAttributeRule): Condition {
  const [text = ''] = value;
  if (name === 'event') {
    const event = store.posts.get(Number(text));
    return (member, byOthers) =>
      !!event &&
      (store.checkIns.has(event.id, member.id) || (!byOthers && isCompleted(store, event, member)));
  }
  if (name === 'training') {
    const lessons = lessonsIn(store, Number(text));
    return (member) => hasFinished(store, lessons, member);
  }
  return (member, byOthers) =>
    byOthers && member.replacedValues.has(name)
      ? holdsText(member.replacedValues.get(name), text)
      : // Everybody may read all values of their own profile, so none is left out.
        matchesProfile({ store, member }, member, [[name, text]]);
}

/** Those who satisfy every rule. Incomplete rules don't count, and without any other there is nobody. */
function selectMembers(store: Store, rules: UserAttributeRule[] = []) {
  const conditions = rules
    .filter(({ name, value }) => name && value[0]?.trim())
    .map((rule) => conditionOf(store, rule));
  const isSelected = (member: Member, byOthers: boolean) =>
    conditions.length > 0 && conditions.every((holds) => holds(member, byOthers));
  const selected = store.members.filter((member) => isSelected(member, false));
  const selfSelected = selected.filter((member) => !isSelected(member, true));
  return {
    selected: new Set(selected),
    selfSelectedIds: new Set(selfSelected.map(({ id }) => id)),
  };
}

/**
 * Selects a group's members anew. `misplaced` are to join or to leave it; `reassessed` stay, but
 * their roles in its rooms may change.
 */
function reselect(store: Store, group: Group) {
  const { selected, selfSelectedIds } = selectMembers(store, group.userAttributes);
  const former = group.selfSelectedIds;
  group.selfSelectedIds = selfSelectedIds;
  const belongs = ({ groupIds }: Member) => groupIds.includes(group.id);
  return {
    misplaced: store.members.filter((member) => selected.has(member) !== belongs(member)),
    reassessed: [...selected].filter(
      (member) =>
        belongs(member) && selfSelectedIds.has(member.id) !== Boolean(former?.has(member.id)),
    ),
  };
}

/** Gives an attribute group the members that its rules select. Returns those who joined or left. */
export function applyRules(store: Store, group: Group): Member[] {
  const { misplaced } = reselect(store, group);
  for (const member of misplaced) {
    const others = member.groupIds.filter((id) => id !== group.id);
    member.groupIds = member.groupIds.includes(group.id) ? others : [...others, group.id];
  }
  return misplaced;
}

/** Updates the attribute groups of members whose profile, attendance or courses have changed. */
export function followRules({ store, events }: Engine): void {
  const publish = events.publish.bind(events);
  for (const group of store.groups.filter(({ type }) => type === 'userAttributes')) {
    const { misplaced, reassessed } = reselect(store, group);
    // Nobody added or removed them, so they act themselves and get no notice of it.
    for (const member of misplaced) {
      const actor = { store, publish, member };
      if (member.groupIds.includes(group.id)) leaveGroup(actor, group, member);
      else joinGroup(actor, group, [member]);
    }
    for (const member of reassessed) groupChanged({ store, publish, member }, group);
  }
}
