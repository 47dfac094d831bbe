/*
 * Offers a labelled select with typed values, and a grid that lines several of them up. The
 * options come with a finished label or a phrase to translate.
 */
import { Select } from 'app/_components/FormElements/Select';
import { type PhraseId, Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { styled } from 'lib/styling';
import type { ReactNode } from 'react';

/** The server words its options; ours name a phrase. */
type FilterOption<Value> = { value: Value } & ({ label: string } | { labelId: PhraseId });

interface FilterSelectProps<Value> {
  label: PhraseId;
  options?: readonly FilterOption<Value>[];
  value: Value;
  onChange: (value: Value) => void;
}

export function FilterSelect<Value extends string | number>({
  label,
  options = [],
  value,
  onChange,
}: FilterSelectProps<Value>) {
  const { translate } = useTranslation();
  // Compares strictly, so the number 1 doesn't match the text "1". A value without an option, as
  // when no options are given yet, shows as an empty selection, and a choice that isn't found
  // reports the current value again.
  const optionOf = (chosen: unknown) => options.find((option) => option.value === chosen);
  return (
    <Select
      label={<Translate id={label} />}
      options={options.map((option) => ({
        value: option.value,
        label: 'label' in option ? option.label : translate(option.labelId),
      }))}
      value={optionOf(value) ? value : ''}
      onChange={({ target }) => onChange(optionOf(target.value)?.value ?? value)}
    />
  );
}

/** Equally wide selects in one row; two to a row in a narrow pane. */
export const FilterSelects = ({ children }: { children: ReactNode }) => (
  <div style={{ containerType: 'inline-size' }}>
    <Grid>{children}</Grid>
  </div>
);

/**
 * In a container of at most 32rem, a last select at an odd position spans both columns: of three,
 * the third fills the second row.
 */
const Grid = styled.div`
  display: grid;
  grid-auto-columns: minmax(0, 1fr);
  grid-auto-flow: column;
  gap: 0.5rem;
  @container (max-width: 32rem) {
    grid-auto-flow: row;
    grid-template-columns: repeat(2, minmax(0, 1fr));
    > :last-of-type:nth-of-type(odd) {
      grid-column: span 2;
    }
  }
`;
