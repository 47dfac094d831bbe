import { useOpenUserProfileModal } from 'app/_components/Modals/useOpenUserProfileModal';
import { useFindMember } from 'app/vantor/hooks/search/query/useFindMember';
import { useCallback } from 'react';

/** Opens the profile for a mention such as "@jun". Does nothing if no member matches. */
export function useOpenMention() {
  const findMember = useFindMember();
  const { openUserProfileModal } = useOpenUserProfileModal();
  return useCallback(
    async (mention: string) => {
      const member = await findMember(mention).catch(() => undefined);
      const userId = Number(member?.typeSpecificProps?.id);
      if (userId) await openUserProfileModal({ userId });
    },
    [findMember, openUserProfileModal],
  );
}
