import type { TranslateFunction } from 'app/_translate/translator';

/** The `response` of a member who has not answered. */
export const NO_RESPONSE = 'No Response';

/** Filters of the statistics that are not answers. */
export const ALL = 'all';
export const CHECKED_IN = 'checked_in';
export const NOT_ANSWERED = 'no_response';

const LABELS = {
  [ALL]: 'filter_all',
  [CHECKED_IN]: 'answer_checked_in',
  [NOT_ANSWERED]: 'answer_none',
} as const;

export const filterOption = (value: keyof typeof LABELS, translate: TranslateFunction) => ({
  value,
  label: translate(LABELS[value]),
});
