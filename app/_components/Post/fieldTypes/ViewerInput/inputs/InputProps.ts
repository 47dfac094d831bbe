import type { ViewerInputOption } from '../getOptions';

/** What every kind of answer takes. */
export interface InputProps {
  options: ViewerInputOption[];
  selectedValue: unknown;
  onClick: (value: string | number, isRecurringTemplateSaveType?: boolean) => unknown;
}
