import type { Engine } from '../engine';
import { joinGroup, leaveGroup } from '../members/groupMembership';
import { matchesProfile } from '../members/matchesProfile';
import { isCompleted } from '../posts/status';
import type { Store } from '../store';
import type { Group, UserAttributeRule } from '../store/groups';
import type { Member } from '../store/members';
import { hasFinished, lessonsIn } from '../training/courses';

type Condition = (member: Member) => boolean;

/** The name of a rule is a profile field, or says that its value is the id of an event or course. */
function conditionOf(store: Store, { name, value }: UserAttributeRule): Condition {
  const [text = ''] = value;
  if (name === 'event') {
    const event = store.posts.get(Number(text));
    return (member) =>
      !!event && (store.checkIns.has(event.id, member.id) || isCompleted(store, event, member));
  }
  if (name === 'training') {
    const lessons = lessonsIn(store, Number(text));
    return (member) => hasFinished(store, lessons, member);
  }
  // Everybody may read all values of their own profile, so none is left out of the comparison.
  return (member) => matchesProfile({ store, member }, member, { [name]: text });
}

/** Those who satisfy every rule. Incomplete rules don't count, and without any other there is nobody. */
function membersSelectedBy(store: Store, rules: UserAttributeRule[] = []): Set<Member> {
  const conditions = rules
    .filter(({ name, value }) => name && value[0]?.trim())
    .map((rule) => conditionOf(store, rule));
  if (conditions.length === 0) return new Set();
  return new Set(store.members.filter((member) => conditions.every((holds) => holds(member))));
}

/** Members who are to join or to leave the group, because the rules and the members have changed. */
function misplacedIn(store: Store, group: Group): Member[] {
  const selected = membersSelectedBy(store, group.userAttributes);
  return store.members.filter(
    (member) => selected.has(member) !== member.groupIds.includes(group.id),
  );
}

/** Gives an attribute group the members that its rules select. Returns those who joined or left. */
export function applyRules(store: Store, group: Group): Member[] {
  const changed = misplacedIn(store, group);
  for (const member of changed) {
    const others = member.groupIds.filter((id) => id !== group.id);
    member.groupIds = member.groupIds.includes(group.id) ? others : [...others, group.id];
  }
  return changed;
}

/** Updates the attribute groups of members whose profile, attendance or courses have changed. */
export function followRules({ store, events }: Engine): void {
  const publish = events.publish.bind(events);
  for (const group of store.groups.filter(({ type }) => type === 'userAttributes')) {
    for (const member of misplacedIn(store, group)) {
      // Nobody added or removed them, so they act themselves and get no notice of it.
      const actor = { store, publish, member };
      if (member.groupIds.includes(group.id)) leaveGroup(actor, group, member);
      else joinGroup(actor, group, [member]);
    }
  }
}
