import { useOpenUserProfileModal } from 'app/_components/Modals/useOpenUserProfileModal';
import { useFindMember } from 'app/vantor/hooks/search/query/useFindMember';
import { useCallback } from 'react';

/** Opens the profile of the member whom a word such as "@jun" names. A word that names nobody opens nothing. */
export function useOpenMention() {
  const findMember = useFindMember();
  const { openUserProfileModal } = useOpenUserProfileModal();
  return useCallback(
    async (word: string) => {
      const member = await findMember(word).catch(() => undefined);
      const userId = Number(member?.typeSpecificProps?.id);
      if (userId) await openUserProfileModal({ userId });
    },
    [findMember, openUserProfileModal],
  );
}
