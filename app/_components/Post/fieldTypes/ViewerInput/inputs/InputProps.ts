import type { ViewerInputOption } from '../getOptions';

/** Props common to all answer inputs. */
export interface InputProps {
  options: ViewerInputOption[];
  selectedValue: unknown;
  onClick: (value: string | number, isRecurringTemplateSaveType?: boolean) => unknown;
}
