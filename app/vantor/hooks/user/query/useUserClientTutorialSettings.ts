/*
 * Picks one tutorial's entry out of the client settings. `data` is that entry, not a boolean; it
 * is undefined while loading and also when no entry has this type.
 */
import type { ClientTutorialType } from 'app/types/generated/schemaEnums';
import { useUserClientSettings } from './useUserClientSettings';

interface Tutorial {
  userId: number;
  type: ClientTutorialType;
}

/** Whether a member has seen one tutorial. */
export function useUserClientTutorialSettings({ userId, type }: Tutorial) {
  const { loading, error, data } = useUserClientSettings({ userId });
  return {
    loading,
    error,
    data: data.redesignTutorials?.find((tutorial) => tutorial.type === type),
  };
}
