import type { Actor } from '../context';
import type { EditRoomInput } from '../generated/resolvers';
import { badInput, nameOf } from '../guards';
import type { Store } from '../store';
import { isOfferedForFolders } from '../store/forms';
import { isAdministrator, type Member } from '../store/members';
import type { Room, RoomDefaults, RoomOptions } from '../store/rooms';

export type RoomInput = Omit<EditRoomInput, 'roomId'>;

const recordOf = (value: unknown) => Object(value) as Record<string, unknown>;

/** Validates what creating and editing share, without changing anything. */
export function readRoomInput({ store, member }: Actor, input: RoomInput, current: RoomOptions) {
  if (!['public', 'private'].includes(input.visibility)) throw badInput('Unknown visibility');
  const details = {
    name: nameOf(input.name, 'room'),
    description: input.description ?? '',
    isPrivate: input.visibility === 'private',
    options: optionsOf(recordOf(input.options), current, member),
    defaults: defaultsOf(input),
  } satisfies Partial<Room>;
  const rows: unknown[] = Array.isArray(input.folders) ? input.folders : [];
  return { details, folders: rows.map((row) => folderOf(store, recordOf(row))) };
}

const OWNER_FLAGS = [
  'subscribeAllMembers',
  'hidePostsFromHomefeed',
  'onlyOwnersPost',
  'prohibitComments',
  'requestRoom',
  'wiki',
] as const;

const ADMIN_FLAGS = [
  'doNotHideFromHomefeed',
  'doNotAllowLeaving',
  'allowRoomOwnersToFeaturePosts',
] as const;

function optionsOf(sent: Record<string, unknown>, current: RoomOptions, member: Member) {
  const options = { ...current };
  for (const flag of isAdministrator(member) ? [...OWNER_FLAGS, ...ADMIN_FLAGS] : OWNER_FLAGS) {
    options[flag] = sent[flag] === true;
  }
  const { sortAlpha } = sent;
  options.sortAlpha =
    sortAlpha === 'titleAlphaAsc' || sortAlpha === 'titleAlphaDesc' ? sortAlpha : 'default';

  // The days arrive as typed.
  const archive = recordOf(sent.autoArchive);
  const isActive = archive.isActive === true;
  const days = Number(archive.daysAfter);
  const isValid = Number.isInteger(days) && days >= 1;
  if (isActive && !isValid) throw badInput('Auto-archive needs a whole number of days, from 1 up');
  options.autoArchive = { isActive, daysAfter: isValid ? days : current.autoArchive.daysAfter };
  return options;
}

const defaultsOf = (input: RoomInput): RoomDefaults => ({
  postList: input.defaultPostListOption || 'room',
  // Clients send "helpDesk" for the page "helpdesk".
  dashboard: input.defaultDashboardOption?.toLowerCase() || 'details',
  mobileView: input.defaultMobileViewOption === 'dashboardPage' ? 'dashboardPage' : 'postList',
});

function folderOf(store: Store, row: Record<string, unknown>) {
  const id = typeof row.id === 'number' ? row.id : undefined;
  const form = store.forms.get(Number(String(recordOf(row.form).id).replace('form-', '')));
  // A stored folder keeps its form, even one that new folders may no longer use.
  const isKept = store.folders.get(id ?? 0)?.formId === form?.id;
  if (!form || !(isOfferedForFolders(form) || isKept)) throw badInput('A folder needs a form');
  return { id, name: nameOf(row.name, 'folder'), formId: form.id };
}
