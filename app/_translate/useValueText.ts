import { isEnglish } from 'app/_helpers/localDate';
import type { PhraseId } from './PhraseId';
import { useTranslation } from './TranslationContext';

/** Our phrases for the English values that servers store, in lower case. */
const phrases = new Map<string, PhraseId>([
  ['accepted', 'status_accepted'],
  ['attending', 'status_attending'],
  ['both', 'reached_by_both'],
  ['closed', 'closed'],
  ['completed', 'status_completed'],
  ['email', 'email_heading'],
  ['high', 'priority_high'],
  ['in progress', 'status_in_progress'],
  ['incomplete', 'status_incomplete'],
  ['low', 'priority_low'],
  ['medium', 'priority_medium'],
  ['no', 'no'],
  ['no response', 'status_no_response'],
  ['not attending', 'status_not_attending'],
  ['not started', 'status_not_started'],
  ['past event', 'status_past_event'],
  ['pending approval', 'status_pending_approval'],
  ['title', 'post_title'],
  ['true', 'yes'],
  ['unacknowledged', 'status_unacknowledged'],
  ['yes', 'yes'],
]);

/** For the button that gives an answer, where that reads differently from the answer. */
const actions = new Map<string, PhraseId>([
  ['attending', 'answer_attend'],
  ['not attending', 'answer_not_attend'],
]);

/**
 * Returns a function that words a stored value, such as a status, in the member's language. In
 * English, and if only the server knows the value, it is shown as it comes.
 */
export function useValueText() {
  const { translate } = useTranslation();
  return (value: string, isAction = false) => {
    const key = value.toLowerCase();
    const id = isEnglish() ? undefined : (isAction && actions.get(key)) || phrases.get(key);
    return id ? translate(id) : value;
  };
}

/** Words the labels of options that are stored values, such as "High". */
export function useWordedOptions<Option extends { label: unknown }>(
  options: readonly Option[],
  isAction?: (option: Option) => boolean,
) {
  const textOfValue = useValueText();
  return options.map((option) =>
    typeof option.label === 'string'
      ? { ...option, label: textOfValue(option.label, isAction?.(option)) }
      : option,
  );
}
