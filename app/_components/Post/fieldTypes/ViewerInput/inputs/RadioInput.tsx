/*
 * Renders a button for each option and sends the value of the one pressed, even if it is already
 * chosen. `aria-pressed` both announces the choice and drives the padding that replaces the
 * border.
 */
import { Translate } from 'app/_translate';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import type { InputProps } from './InputProps';

/** Several answers in a row. */
export function RadioInput({ options, selectedValue, onClick }: InputProps) {
  return (
    <Row>
      {options.map(({ value, label }) => {
        // Strict, so a saved "1" doesn't choose an option whose value is the number 1.
        const isChosen = value === selectedValue;
        return (
          <Choice
            key={value}
            width="auto"
            tertiary={!isChosen}
            withBorder={!isChosen}
            aria-pressed={isChosen}
            // An empty choice has no label.
            text={label || <Translate id="choice_none" />}
            onClick={() => onClick(value)}
          />
        );
      })}
    </Row>
  );
}

const Row = styled.div`
  display: flex;
  flex-wrap: wrap;
  gap: 0.5rem;
`;

/**
 * The difference is 0.125rem on each side, or 2px where the root font size is 16px.
 */
const Choice = styled(Button)`
  padding: 0 0.75rem;

  /* Makes up for the border, so that a press moves none of the answers. */
  &[aria-pressed='true'] {
    padding: 0 0.875rem;
  }
`;
