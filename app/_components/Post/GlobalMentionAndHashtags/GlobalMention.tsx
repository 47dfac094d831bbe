import { useOpenUserProfileModal } from 'app/_components/Modals/useOpenUserProfileModal';
import { type Mention, mentionsOf } from 'app/vantor/hooks/posts/KnownPost';
import { usePostContextState } from '../PostContext/PostContext';
import { PostMode } from '../PostContext/types';
import { Chip, Chips } from './Chips';
import { GlobalMentionAddEditMode } from './GlobalMentionAddEditMode';

/** The members mentioned in a post. Chips in view mode, otherwise a picker. */
export function GlobalMention() {
  const { mode, saved } = usePostContextState();
  if (mode !== PostMode.view) return <GlobalMentionAddEditMode />;
  const mentions = mentionsOf(saved);
  if (!mentions.length) return null;
  return (
    <Chips labelId="mentions">
      {mentions.map((mention) => (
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
