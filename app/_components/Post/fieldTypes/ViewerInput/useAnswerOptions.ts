import { useWordedOptions } from 'app/_translate/useValueText';
import { getOptions } from './getOptions';

/** The answer options as people read them: usual answers in the member's language. */
export const useAnswerOptions = (choice: Parameters<typeof getOptions>[0]) =>
  useWordedOptions(getOptions(choice));
