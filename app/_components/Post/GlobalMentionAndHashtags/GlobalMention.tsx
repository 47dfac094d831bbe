import { useOpenUserProfileModal } from 'app/_components/Modals/useOpenUserProfileModal';
import { PostMode, usePostContextState } from '../PostContext';
import { Chip, Chips } from './Chips';

interface Mention {
  user_id: number;
  alias: string;
}

/** The members mentioned in a post. Read-only for now. */
export function GlobalMention() {
  const { mode, saved } = usePostContextState();
  const mentions = saved?.content?.mentions;
  if (mode !== PostMode.view || !Array.isArray(mentions) || !mentions.length) return null;
  return (
    <Chips labelId="mentions">
      {mentions.map((mention: Mention) => (
        <MentionTag key={mention.user_id} mention={mention} />
      ))}
    </Chips>
  );
}

function MentionTag({ mention: { user_id: userId, alias } }: { mention: Mention }) {
  const { openUserProfileModal } = useOpenUserProfileModal();
  return (
    <Chip type="button" onClick={() => openUserProfileModal({ userId })}>
      @ {alias}
    </Chip>
  );
}
