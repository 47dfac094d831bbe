import { useValueText } from 'app/_translate/useValueText';
import { getOptions, type ViewerInputOption } from './getOptions';

/** The answer options as people read them: usual answers in the member's language. */
export function useAnswerOptions(choice: Parameters<typeof getOptions>[0]): ViewerInputOption[] {
  const textOfValue = useValueText();
  return getOptions(choice).map(({ value, label }) => ({
    value,
    label: typeof label === 'string' ? textOfValue(label) : label,
  }));
}
