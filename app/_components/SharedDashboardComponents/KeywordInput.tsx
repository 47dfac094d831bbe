/*
 * Shows a search field whose text lives in the DOM input and reaches the parent through one
 * debounced callback. Typing and clearing both go through `report`, so a clear arrives after the
 * same delay as a keystroke.
 */
import { faSearch, faTimesCircle } from '@fortawesome/free-solid-svg-icons';
import { Input } from 'app/_components/FormElements/Input';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { Icon } from 'lib/components/Icon';
import { iconInStyle } from 'lib/icons/iconStyle';
import { styled } from 'lib/styling';
import { type ComponentProps, useRef } from 'react';

export const KEYWORD_DELAY = 800;

const searchIcon = iconInStyle('regular', faSearch);
const clearIcon = iconInStyle('regular', faTimesCircle);

interface KeywordInputProps
  extends Pick<ComponentProps<typeof Input>, 'endAdornment' | 'defaultValue'> {
  /** Called with the latest text, `KEYWORD_DELAY` after the last keystroke. */
  onChange: (text: string) => void;
  placeholderId?: PhraseId;
  /**
   * The icon then also shows while the field is empty, since the component doesn't track the text.
   */
  showClear?: boolean;
}

/** A dashboard's search box. Uncontrolled and debounced. */
export function KeywordInput({
  onChange,
  placeholderId = 'search',
  showClear,
  endAdornment,
  ...rest
}: KeywordInputProps) {
  const { translate } = useTranslation();
  const input = useRef<HTMLInputElement>(null);
  const report = useDebounce(onChange, KEYWORD_DELAY);
  const clear = () => {
    // Setting the value by script fires no change event, so the empty text has to be reported by
    // hand below.
    if (input.current) input.current.value = '';
    input.current?.focus();
    report('');
  };
  // `endAdornment` is kept out of `rest`, which is spread last and would otherwise replace the
  // clear icon.
  return (
    <Field
      padded
      inputRef={input}
      aria-label={translate(placeholderId)}
      placeholder={translate(placeholderId)}
      leftAdornment={<Icon icon={searchIcon} onClick={() => input.current?.focus()} />}
      onChange={(event) => report(event.target.value)}
      endAdornment={
        <>
          {showClear && <Icon icon={clearIcon} title={translate('clear_search')} onClick={clear} />}
          {endAdornment}
        </>
      }
      {...rest}
    />
  );
}

const Field = styled(Input)`
  && .MuiOutlinedInput-root {
    padding: 0;
  }
`;
