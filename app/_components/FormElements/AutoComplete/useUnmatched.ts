import { isEmailAddress } from 'app/_helpers/isEmailAddress';
import { useTranslation } from 'app/_translate/TranslationContext';
import { SearchEntityType } from 'app/types';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import type { MultipleAutoCompleteProps } from './AutoCompleteProps';

/** Tells the text that stands for nobody from the people, groups and addresses in a selection. */
export function useUnmatched(picker: MultipleAutoCompleteProps) {
  const { value, pasted, allowCreateOption = false, keepsUnmatched = false } = picker;
  const { translate } = useTranslation();
  const isWaiting = Boolean(pasted?.unanswered.length);

  const isUnmatched = (entry: SearchEntity) =>
    pasted !== undefined &&
    entry.type === SearchEntityType.unknown &&
    // It may belong to somebody outside.
    !(allowCreateOption && isEmailAddress(entry.label)) &&
    !pasted.unanswered.includes(entry);

  /** Why the selection can't be sent yet. */
  const findProblem = () => {
    if (isWaiting) return translate('pasted_not_looked_up');
    const left = keepsUnmatched ? undefined : value.find(isUnmatched);
    return left && translate('picker_unmatched_question', { text: left.label.trim() });
  };

  return {
    isUnmatched,
    /** The name of an entry for screen readers. */
    describe: (entry: SearchEntity) =>
      isUnmatched(entry) ? `${entry.label} (${translate('picker_unmatched')})` : entry.label,
    problem: findProblem(),
    hasFailed: isWaiting && !pasted?.isRunning,
  };
}
