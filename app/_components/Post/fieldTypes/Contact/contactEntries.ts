import { SearchEntityType } from 'app/types';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { getSearchRoomEntity, getSearchUserEntity } from 'app/vantor/hooks/search/searchEntities';
import type { ContactValue } from './ContactValue';

/** The picker's selection for a contact. */
export function contactEntries({ type, id, name, image, svgIcon }: ContactValue): SearchEntity[] {
  if (!id) return [];
  if (type === 'users') return [getSearchUserEntity({ id, displayName: name, avatarSrc: image })];
  const isRoom = type === 'room' || type === 'loop';
  return isRoom ? [getSearchRoomEntity({ id, name, iconUrl: image, svgIcon })] : [];
}

function detailsOf({ type, typeSpecificProps }: SearchEntity) {
  const { id, name, iconUrl, svgIcon, displayName, avatarSrc } = typeSpecificProps ?? {};
  if (type === SearchEntityType.room) return { type: 'room', id, name, image: iconUrl, svgIcon };
  if (type === SearchEntityType.user)
    return { type: 'users', id, name: displayName, image: avatarSrc };
  return {};
}

/** The contact after the selection has changed. Empty keys are omitted: validation rejects them. */
export function withSelection(contact: ContactValue, [entry]: SearchEntity[]): ContactValue {
  if (!entry) return {};
  const merged = Object.entries({ ...contact, ...detailsOf(entry) });
  return Object.fromEntries(merged.filter(([, value]) => value !== undefined && value !== null));
}
