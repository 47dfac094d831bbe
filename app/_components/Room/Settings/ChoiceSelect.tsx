import { Select } from 'app/_components/FormElements/Select';
import { type PhraseId, Translate } from 'app/_translate';
import type { ViewOption } from './usePostListDashboardOptions';

interface ChoiceSelectProps {
  labelId: PhraseId;
  options: readonly ViewOption[];
  /** Nothing is selected if it is not among the options. */
  value?: string | boolean;
  onChange: (value: string) => void;
}

/** A labelled drop-down for one room setting. */
export function ChoiceSelect({ labelId, options, value, onChange }: ChoiceSelectProps) {
  // Two types of form can offer the same view.
  const distinct = new Map(options.map((option) => [option.value, option]));
  return (
    <Select
      padded
      label={<Translate id={labelId} />}
      options={[...distinct.values()]}
      value={distinct.get(String(value))?.value ?? ''}
      onChange={({ target }) => onChange(String(target.value))}
    />
  );
}
