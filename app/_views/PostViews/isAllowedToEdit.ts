interface Editor {
  id: number;
  adminLevel?: string | null;
  roomsIdsAdminOf?: readonly (number | null)[] | null;
}

interface EditedPost {
  user?: { id: number } | null;
  room?: { id: number } | null;
}

interface EditCheck {
  /** Missing until the member has loaded. */
  member?: Editor | null;
  post: EditedPost | null;
  /** Whether the admin-only editing plugin permits this member; undefined if it isn't in use. */
  adminOnlyACL?: boolean;
  /** Keys of the settings that the post's room has. */
  roomSettings: readonly (string | undefined)[];
}

/** In a room with this setting, members edit each other's posts. */
const WIKI = 'wiki';

/** The single source of truth for who may edit a post. */
export function isAllowedToEdit({ member, post, adminOnlyACL, roomSettings }: EditCheck): boolean {
  if (!member || !post) return false;
  if (adminOnlyACL !== undefined) return adminOnlyACL;
  if (post.user?.id === member.id) return true;
  if (member.adminLevel === 'super' || member.adminLevel === 'app') return true;
  if (!post.room) return false;
  return Boolean(member.roomsIdsAdminOf?.includes(post.room.id)) || roomSettings.includes(WIKI);
}
