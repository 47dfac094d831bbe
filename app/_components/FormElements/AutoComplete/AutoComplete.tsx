import { lazy } from 'app/_helpers/lazy';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { styled } from 'lib/styling';
import { memo, Suspense, useState } from 'react';
import type { PickerProps } from './AutoCompleteProps';
import { usePastedSearch } from './usePastedSearch';

/** Lazy, because MUI's autocomplete code is large. */
const MultipleAutoComplete = lazy(() => import('./MultipleAutoComplete'));
export const preloadPicker = MultipleAutoComplete.preload;

export interface AutoCompleteProps extends PickerProps {
  /** Without it, at most one entry can be selected. */
  multiple?: boolean;
  /** Replaces the selection whenever it changes. */
  value?: SearchEntity[] | null;
  defaultValue?: SearchEntity[];
  /** Gets each change first, and makes it now, later or never. */
  beforeChange?: (change: () => void, entries: SearchEntity[]) => void;
  /** An emptied picker shows `value` again once it is left. */
  isNeverEmpty?: boolean;
  /** Finds what a pasted text stands for. Without it, only the options are searched. */
  findPasted?: (text: string) => Promise<SearchEntity | undefined>;
}

const none: SearchEntity[] = [];

/** A picker over the given options, with its own selection state. */
export const AutoComplete = memo(function AutoComplete({
  multiple = false,
  value,
  defaultValue = none,
  isNeverEmpty = false,
  beforeChange = (change) => change(),
  onStateChange,
  limitSelectOption,
  findPasted,
  ...picker
}: AutoCompleteProps) {
  const [chosen, setChosen] = useState(value ?? defaultValue);
  const [prevValue, setPrevValue] = useState(value);
  if (prevValue !== value) {
    setPrevValue(value);
    if (value) setChosen(value);
  }
  const change = (entries: SearchEntity[]) =>
    beforeChange(() => {
      setChosen(entries);
      onStateChange?.(entries);
    }, entries);
  const restore = () => setChosen((current) => (current.length || !value ? current : value));
  const pasted = usePastedSearch({ chosen, change, find: findPasted });
  return (
    <Suspense fallback={<Spacer hasLabel={Boolean(picker.label)} padded={picker.padded} />}>
      <MultipleAutoComplete
        {...picker}
        value={chosen}
        onStateChange={change}
        onLeave={isNeverEmpty ? restore : undefined}
        pasted={pasted}
        limitSelectOption={multiple ? limitSelectOption : 1}
      />
    </Suspense>
  );
});

/** As high as the picker, so that nothing below it moves once that has loaded. */
const Spacer = styled('div', {
  shouldForwardProp: (name) => name !== 'hasLabel' && name !== 'padded',
})<{ hasLabel: boolean; padded?: boolean }>`
  height: ${({ hasLabel }) => (hasLabel ? '4.0625rem' : '2.5rem')};
  margin-bottom: ${({ padded }) => (padded ? '0.5rem' : 0)};
`;
