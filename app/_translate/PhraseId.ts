import type { PhraseId } from 'app/types/generated/phraseIds';

export type { PhraseId };

/**
 * Accepts an id that the server sent, such as a menu label. Nothing guarantees that it has a
 * phrase. Ids written in the code never go through here.
 */
export const serverPhraseId = (id: string) => id as PhraseId;
