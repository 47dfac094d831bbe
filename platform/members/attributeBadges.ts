import type { Store } from '../store';
import { awardBadge, awardOf, type Badge } from '../store/badges';
import { systemAttributesOf } from './matchesProfile';

/** Awards an attribute badge to the members whose profile matches, and revokes it from others. */
export function syncHolders(store: Store, { id, associationType, meta }: Badge): void {
  if (associationType !== 'user_attribute') return;
  const name = String(meta?.attributeName);
  for (const member of store.members.all()) {
    const value = systemAttributesOf(member)[name] ?? member.customFormFields[name]?.value;
    const isHolder = Boolean(value) && value === meta?.attributeValue;
    const award = awardOf(member, id);
    if (!isHolder && award) award.deleted = true;
    if (isHolder && award?.deleted !== false) awardBadge(store, member, id, true);
  }
}

/** Updates the attribute badges of members whose profile has changed. */
export function followProfiles(store: Store): void {
  for (const badge of store.badges.all()) syncHolders(store, badge);
}
