/*
 * Chooses what stands at the right end of the field from its state. An enabled field has the arrow
 * for the list and, if something can be cleared, a cross before it, whose place the spinner takes
 * while loading. A disabled field has a lock, or a button if there is a callback for changing it.
 */
import {
  faChevronDown,
  faLock,
  faSpinner,
  faSync,
  faTimes,
} from '@fortawesome/free-solid-svg-icons';
import { useTranslate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';

interface FieldIconsProps {
  loading?: boolean;
  disabled: boolean;
  /** Shows a "change" button in a disabled field. */
  onChangeOption?: () => void;
  /** Absent while there is nothing to clear. */
  clear?: object;
  /**
   * Spread before the button's type and translated name, which therefore win over whatever MUI
   * passes.
   */
  popup: object;
}

/** The icons and buttons at the right end of a picker. */
export function FieldIcons({ loading, disabled, onChangeOption, clear, popup }: FieldIconsProps) {
  const clearText = useTranslate({ id: 'clear_field', defaultText: 'Clear' });
  const choicesText = useTranslate({ id: 'show_choices' });
  const changeText = useTranslate({ id: 'change' });
  return (
    <Row>
      {loading && <Glyph icon={faSpinner} spin />}
      {clear && !disabled && !loading && (
        <Button {...clear} type="button" aria-label={clearText}>
          <Glyph icon={faTimes} />
        </Button>
      )}
      {!disabled && (
        <Button {...popup} type="button" aria-label={choicesText}>
          <Glyph icon={faChevronDown} />
        </Button>
      )}
      {disabled && !onChangeOption && <Glyph icon={faLock} />}
      {disabled && onChangeOption && (
        <Button type="button" aria-label={changeText} onClick={onChangeOption}>
          <Glyph icon={faSync} />
        </Button>
      )}
    </Row>
  );
}

/**
 * Lies outside the flow, so the field's right padding must leave room for it. The height equals
 * the field's minimum, which keeps the icons on the first line when chips wrap.
 */
const Row = styled.span`
  position: absolute;
  top: 0;
  right: 0.5rem;
  display: flex;
  align-items: center;
  gap: 0.25rem;
  height: 2.5rem;
  font-size: 1.25rem;
`;

const Button = styled.button`
  min-width: 1.5rem;
  height: 100%;
  padding: 0;
  border: 0;
  background: none;
  color: inherit;
  font-size: inherit;
  cursor: pointer;
`;
