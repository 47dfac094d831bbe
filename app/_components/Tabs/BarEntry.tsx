import { styled, T6, T7 } from 'lib/styling';
import type { ComponentProps, ReactNode } from 'react';
import { useEntry } from './Bar';
import { entryId, panelId } from './selection';

export interface BarEntryProps extends ComponentProps<'button'> {
  label?: ReactNode;
  /** A count or text in a pill after the label; hidden for 0 and the empty string. */
  badgeText?: string | number | null;
  selected?: boolean;
}

/** One entry of a bar: its label, and a click that selects it. */
export function BarEntry({ label, badgeText, selected, ...rest }: BarEntryProps) {
  const { selectedIndex, setSelectedIndex, baseId, index } = useEntry();
  const isSelected = selected ?? selectedIndex === index;
  return (
    <EntryButton
      type="button"
      role="tab"
      id={entryId(baseId, index)}
      aria-selected={isSelected}
      aria-controls={isSelected ? panelId(baseId, index) : undefined}
      tabIndex={isSelected ? 0 : -1}
      onClick={() => setSelectedIndex(index)}
      {...rest}
    >
      <T6>{label}</T6>
      {badgeText ? <Badge isSelected={isSelected}>{badgeText}</Badge> : null}
    </EntryButton>
  );
}

const EntryButton = styled.button`
  display: flex;
  align-items: center;
  justify-content: center;
  padding: 0 0.75rem;
  border: 0;
  background: none;
  color: inherit;
  cursor: pointer;
  user-select: none;
  &:disabled {
    opacity: 0.5;
    cursor: default;
  }
  &:focus-visible {
    outline: 2px solid currentColor;
    outline-offset: -4px;
  }
`;

const Badge = styled(T7, { shouldForwardProp: (name) => name !== 'isSelected' })<{
  isSelected: boolean;
}>`
  margin-left: 0.5rem;
  padding: 0 0.375rem;
  border-radius: 0.375rem;
  background: ${({ theme, isSelected }) => (isSelected ? theme.color.primary : theme.color.white)};
  color: ${({ theme, isSelected }) =>
    isSelected ? theme.color.primaryText : theme.color.neutral[600]};
`;
