import { createContext, type RefObject, useContext, useEffect } from 'react';

/** Provided by each dialog: what it asks before it closes, or an empty text. */
export const ClosePromptContext = createContext<RefObject<string> | null>(null);

/**
 * Prompts for confirmation before Escape, the backdrop or the close button closes the surrounding
 * dialog, while `when` is true. Outside a dialog it does nothing.
 */
export function useClosePrompt(message: string, when: boolean) {
  const prompt = useContext(ClosePromptContext);
  useEffect(() => {
    if (!prompt || !when) return;
    prompt.current = message;
    return () => {
      prompt.current = '';
    };
  }, [prompt, message, when]);
}
