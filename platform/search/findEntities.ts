import type { Context } from '../context';
import { found } from '../guards';
import { mayInviteInto } from '../members/groupMembership';
import { altPostIdsOf } from '../posts/prerequisites';
import { typeOf } from '../posts/status';
import { foldersOf } from '../rooms/roomDetails';
import { awardOf } from '../store/badges';
import { EVENT_TYPES } from '../store/forms';
import { type Member, shownTo } from '../store/members';
import { isCurrent, maySeePost, type Post } from '../store/posts';
import { isChat, mayPostIn, maySeeRoom, type Room } from '../store/rooms';
import {
  altPostIdEntity,
  badgeEntity,
  dataEntity,
  dataSetEntity,
  type Entity,
  fieldTemplateEntity,
  groupEntity,
  hashtagEntity,
  memberEntity,
  postEntity,
  roomEntity,
} from './entities';

export interface EntitySearch {
  searchText?: string | null;
  type: string;
  /** Finds only members of this room. */
  roomId?: number | null;
  roomOwnersOnly?: boolean | null;
  typeSpecificFilters?: unknown;
}

interface Filters {
  roomsICanPostIn?: unknown;
  /** Only rooms with a folder for events. */
  eventRooms?: unknown;
  /** "Training": only rooms with a folder for lessons. */
  roomType?: unknown;
  data_set_id_i?: unknown;
  /** Only groups to which the caller may add people. */
  profile_groups?: unknown;
  /** Only holders of this badge. */
  badgeId?: unknown;
  /** Only posts whose form has this type. */
  formType?: unknown;
}

const filtersOf = ({ typeSpecificFilters }: EntitySearch) => (typeSpecificFilters ?? {}) as Filters;

/** An entity and the strings it is matched against. */
type Candidate = [entity: Entity, ...names: string[]];
type Source = (context: Context, search: EntitySearch) => Candidate[];

const byLabel = (entity: Entity): Candidate => [entity, entity.label];

function membersIn({ store, member }: Context, { roomId, roomOwnersOnly }: EntitySearch): Member[] {
  if (!roomId) return store.members.all();
  const room = store.rooms.get(roomId);
  const { ownerIds, memberIds } = found(
    room && maySeeRoom(room, member) ? room : undefined,
    'Room',
  );
  return store.members.pick([...(roomOwnersOnly ? ownerIds : memberIds)]);
}

const users: Source = (context, search) => {
  const badgeId = Number(filtersOf(search).badgeId);
  return membersIn(context, search)
    .filter(({ disabled }) => !disabled)
    .filter((one) => !badgeId || awardOf(one, badgeId)?.deleted === false)
    .map((one) => [
      memberEntity(one, context.member),
      one.displayName,
      `@${one.alias}`,
      ...shownTo(context.member, one, one.emails).map(({ address }) => address),
    ]);
};

const groups: Source = ({ store, member }, search) =>
  store.groups
    .filter((group) => !filtersOf(search).profile_groups || mayInviteInto(store, group, member))
    .map(groupEntity)
    .map(byLabel);

const rooms: Source = ({ store, member }, search) => {
  const { roomsICanPostIn, eventRooms, roomType } = filtersOf(search);
  const acceptsPosts = (room: Room) => mayPostIn(room, member) && foldersOf(store, room).length > 0;
  const isFor = (room: Room, types: readonly string[]) =>
    foldersOf(store, room).some(({ formId }) =>
      types.includes(store.forms.get(formId)?.type ?? ''),
    );
  return store.rooms
    .filter((room) => !isChat(room) && maySeeRoom(room, member))
    .filter((room) => !roomsICanPostIn || acceptsPosts(room))
    .filter((room) => !eventRooms || isFor(room, EVENT_TYPES))
    .filter((room) => roomType !== 'Training' || isFor(room, ['training']))
    .map(roomEntity)
    .map(byLabel);
};

const ownedRooms: Source = ({ store, member }) =>
  store.rooms
    .filter((room) => !isChat(room) && room.ownerIds.has(member.id))
    .map(roomEntity)
    .map(byLabel);

const posts: Source = ({ store, member }, search) => {
  const { formType } = filtersOf(search);
  return store.posts
    .filter((post) => isCurrent(post) && maySeePost(store, post, member))
    .filter((post) => !formType || typeOf(store, post) === formType)
    .map(postEntity)
    .map(byLabel);
};

const dataSetRows: Source = ({ store }, search) =>
  store.dataSetRows
    .filter(({ dataSetId }) => dataSetId === Number(filtersOf(search).data_set_id_i))
    .map((row) => [dataEntity(row), row.name, row.value]);

/** A source of unique strings, such as hashtags, from the posts that the member may read. */
const inPosts =
  (textsOf: (post: Post) => readonly string[], asEntity: (text: string) => Entity): Source =>
  ({ store, member }) => {
    const readable = store.posts.filter(
      (post) => isCurrent(post) && maySeePost(store, post, member),
    );
    return [...new Set(readable.flatMap(textsOf))].map(asEntity).map(byLabel);
  };

const hashtags = inPosts(({ tags }) => tags, hashtagEntity);

/** The sources for each search type. */
const SOURCES: Record<string, Source[]> = {
  user: [users],
  profile: [users],
  group: [groups],
  room: [rooms],
  roomOwnerOf: [ownedRooms],
  post: [posts],
  hashtag: [hashtags],
  badge: [({ store }) => store.badges.all().map(badgeEntity).map(byLabel)],
  altPostId: [inPosts(altPostIdsOf, altPostIdEntity)],
  dataSet: [dataSetRows],
  dataSetName: [({ store }) => store.dataSets.all().map(dataSetEntity).map(byLabel)],
  formFieldTemplate: [
    ({ store }) => store.formFieldTemplates.all().map(fieldTemplateEntity).map(byLabel),
  ],
  userAndGroup: [users, groups],
  userAndRoom: [users, rooms],
  userAndHashtag: [users, hashtags],
};

const closeness = [
  (name: string, text: string) => name === text,
  (name: string, text: string) => name.startsWith(text),
  (name: string, text: string) => name.includes(text),
];

/** Exact matches first, then prefix matches, then substring matches, each alphabetically. */
export function findEntities(context: Context, search: EntitySearch): Entity[] {
  const text = (search.searchText ?? '').trim().toLowerCase();
  return (SOURCES[search.type] ?? [])
    .flatMap((source) => source(context, search))
    .map(([entity, ...names]) => ({
      entity,
      distance: closeness.findIndex((isClose) =>
        names.some((name) => isClose(name.toLowerCase(), text)),
      ),
    }))
    .filter(({ distance }) => distance >= 0)
    .sort(
      (one, other) =>
        one.distance - other.distance || one.entity.label.localeCompare(other.entity.label),
    )
    .map(({ entity }) => entity);
}
