/*
 * Draws one row of the filter dialog: a select for the profile field, a text input and a remove
 * button. The text lives in local state so that typing shows at once, while the parent hears of it
 * later through the debounced `report`. `initialText` seeds that state on mount alone, so the
 * parent has to key the row by its field for another field to start with its own text.
 */
import { faTrashCan } from '@fortawesome/free-regular-svg-icons';
import { Input } from 'app/_components/FormElements/Input';
import { Select, type SelectOption } from 'app/_components/FormElements/Select/Select';
import { KEYWORD_DELAY } from 'app/_components/SharedDashboardComponents/KeywordInput';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { ProfileFieldOption } from 'app/vantor/hooks/forms/query/useProfileFieldsDropdownOptions';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { useEffect, useRef, useState } from 'react';

interface FieldProps {
  field: ProfileFieldOption;
  options: SelectOption[];
  initialText?: string;
  /** The member has just added the row, so its input takes the focus. */
  isNew: boolean;
  /**
   * Gets the select's raw value, which the parent has to match to an option.
   */
  onPick: (name: unknown) => void;
  /** Debounced. A pending text is flushed on unmount. */
  onText: (text: string) => void;
  onRemove: () => void;
}

/** One profile field, and the text to find in it. */
export function Field({
  field,
  options,
  initialText = '',
  isNew,
  onPick,
  onText,
  onRemove,
}: FieldProps) {
  const { translate } = useTranslation();
  const input = useRef<HTMLInputElement>(null);
  const [text, setText] = useState(initialText);
  const report = useDebounce(onText, KEYWORD_DELAY);
  // `flush` is returned as the effect's cleanup, not called here. Without it, a text typed within
  // the delay before closing would be lost.
  useEffect(() => report.flush, [report]);
  useEffect(() => {
    // An older row whose `isNew` turns false runs this too, and leaves the focus alone.
    if (isNew) input.current?.focus();
  }, [isNew]);

  const removeLabel = translate('remove_profile_filter', { name: field.label });
  return (
    <Row>
      <Select
        options={options}
        value={field.value}
        inputProps={{ 'aria-label': translate('profile_field') }}
        onChange={({ target }) => onPick(target.value)}
      />
      <Input
        fullWidth
        inputRef={input}
        aria-label={field.label}
        value={text}
        onChange={({ target }) => {
          setText(target.value);
          report(target.value);
        }}
      />
      <Button tertiary width="auto" rightIcon={faTrashCan} title={removeLabel} onClick={onRemove} />
    </Row>
  );
}

const Row = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr) minmax(0, 1fr) auto;
  align-items: center;
  gap: 0.5rem;
  margin-bottom: 0.5rem;
`;
