import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { styled } from 'lib/styling';
import { lazy, memo, Suspense, useState } from 'react';
import type { PickerProps } from './AutoCompleteProps';

/** The kit's list comes with a good deal of code, which waits for the first picker. */
const MultipleAutoComplete = lazy(() => import('./MultipleAutoComplete'));

export interface AutoCompleteProps extends PickerProps {
  /** Without it there is one entry at most. */
  multiple?: boolean;
  /** Taken over whenever it changes. */
  value?: SearchEntity[] | null;
  defaultValue?: SearchEntity[];
}

const none: SearchEntity[] = [];

/** A picker over the options that a screen brings. It keeps what is chosen. */
export const AutoComplete = memo(function AutoComplete({
  multiple = false,
  value,
  defaultValue = none,
  onStateChange,
  limitSelectOption,
  ...picker
}: AutoCompleteProps) {
  const [chosen, setChosen] = useState(value ?? defaultValue);
  const [given, setGiven] = useState(value);
  if (given !== value) {
    setGiven(value);
    if (value) setChosen(value);
  }
  const change = (entries: SearchEntity[]) => {
    setChosen(entries);
    onStateChange?.(entries);
  };
  return (
    <Suspense fallback={<Room hasLabel={Boolean(picker.label)} />}>
      <MultipleAutoComplete
        {...picker}
        value={chosen}
        onStateChange={change}
        limitSelectOption={multiple ? limitSelectOption : 1}
      />
    </Suspense>
  );
});

/** What follows the picker stands in its place from the beginning. */
const Room = styled('div', { shouldForwardProp: (name) => name !== 'hasLabel' })<{
  hasLabel: boolean;
}>`
  height: ${({ hasLabel }) => (hasLabel ? '4rem' : '2.5rem')};
`;
