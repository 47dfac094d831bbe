import { PhraseError } from 'app/_translate/PhraseError';
import type { AddBadgeToMultipleInput } from 'app/vantor/gql/generated/operations';
import { useCallback, useState } from 'react';
import { membersInCSV } from './membersInCSV';
import { useAddBadgeToMultipleUsers } from './useAddBadgeToMultipleUsers';

async function textOf(file: File) {
  try {
    return await file.text();
  } catch (error) {
    console.log(error);
    throw new PhraseError('badge_csv_unreadable');
  }
}

/** Awards a badge to the members listed in a CSV file: call `parseCSV`, then `uploadMembers`. */
export function useUploadMembersCSV({ badgeId }: { badgeId: number }) {
  const { addBadgeToMultipleUsers, ...award } = useAddBadgeToMultipleUsers();
  const [isReading, setReading] = useState(false);
  const [readingError, setReadingError] = useState<Error>();

  const parseCSV = useCallback(async ({ file }: { file: File }) => {
    setReading(true);
    setReadingError(undefined);
    try {
      return membersInCSV(await textOf(file));
    } catch (error) {
      setReadingError(error as Error);
      throw error;
    } finally {
      setReading(false);
    }
  }, []);

  const uploadMembers = useCallback(
    async (members: Omit<AddBadgeToMultipleInput, 'badgeId'>) => {
      const { data } = await addBadgeToMultipleUsers({ badgeId, ...members });
      return data?.addBadgeToMultipleUsers;
    },
    [addBadgeToMultipleUsers, badgeId],
  );

  return {
    parseCSV,
    uploadMembers,
    loading: isReading || award.loading,
    error: readingError ?? award.error,
  };
}
