interface Editor {
  id: number;
  adminLevel?: string | null;
  roomsIdsAdminOf?: readonly (number | null)[] | null;
}

interface EditedPost {
  user?: { id: number } | null;
  room?: { id: number } | null;
}

interface Question {
  /** Nothing while the member is not known. */
  member?: Editor | null;
  post: EditedPost | null;
  /** The answer of the plugin that leaves editing to a few; nothing where it isn't in use. */
  adminOnlyACL?: boolean;
  /** Keys of the settings that the post's room has. */
  roomSettings: readonly (string | undefined)[];
}

/** In a room with this setting, members edit each other's posts. */
const WIKI = 'wiki';

/** The one rule of who may change a post. */
export function isAllowedToEdit({ member, post, adminOnlyACL, roomSettings }: Question): boolean {
  if (!member || !post) return false;
  if (adminOnlyACL !== undefined) return adminOnlyACL;
  if (post.user?.id === member.id) return true;
  if (member.adminLevel === 'super' || member.adminLevel === 'app') return true;
  if (!post.room) return false;
  return Boolean(member.roomsIdsAdminOf?.includes(post.room.id)) || roomSettings.includes(WIKI);
}
