import { faCheck, faTimes } from '@fortawesome/free-solid-svg-icons';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import type { ReactNode } from 'react';

interface RadioButtonProps {
  /** 0 for yes, 1 for no. */
  index: number;
  label: ReactNode;
  isChosen: boolean;
  /** Greyed out but still clickable, so that it can explain why. */
  isLocked: boolean;
  onClick: () => void;
}

/** One of two answers. The chosen one can't be sent again. */
export function RadioButton({ index, label, isChosen, isLocked, onClick }: RadioButtonProps) {
  const look = isChosen ? { secondary: index > 0 } : { tertiary: true, withBorder: true };
  const isDisabled = isChosen && !isLocked;
  // `aria-disabled`, because a disabled button would lose the keyboard focus.
  return (
    <Answer
      {...look}
      rightIcon={index === 0 ? faCheck : faTimes}
      text={label}
      aria-pressed={isChosen}
      aria-disabled={isDisabled}
      isLocked={isLocked}
      onClick={() => !isDisabled && onClick()}
    />
  );
}

const Answer = styled(Button, { shouldForwardProp: (name) => name !== 'isLocked' })<{
  isLocked: boolean;
}>`
  /* It is the answer, and not to be taken for one that can't be given. */
  &[aria-disabled='true'] {
    opacity: 1;
  }
  ${({ isLocked, theme }) =>
    isLocked &&
    `&::after {
      content: '';
      position: absolute;
      inset: -0.25rem;
      border-radius: 0.5rem;
      background: ${theme.color.neutral[600]};
      opacity: 0.2;
    }`}
`;
