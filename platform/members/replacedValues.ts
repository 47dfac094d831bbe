import type { Member } from '../store/members';
import { systemAttributesOf } from './matchesProfile';

/**
 * Call before `writer` sets these attributes of a profile. It keeps what a member replaces in their
 * own, since only values from others open a private room or make an owner. No writer means a directory.
 */
export function beforeWriting(writer: Member | null, owner: Member, names: string[]): void {
  const attributes = systemAttributesOf(owner);
  for (const name of names) {
    if (writer !== owner) owner.replacedValues.delete(name);
    else if (!owner.replacedValues.has(name)) {
      const value = name in attributes ? attributes[name] : owner.customFormFields[name]?.value;
      owner.replacedValues.set(name, value);
    }
  }
}
