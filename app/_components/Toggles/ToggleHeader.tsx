import { styled } from 'lib/styling';
import type { ReactNode } from 'react';
import type { BarProps } from '../Tabs/Bar';
import { Toggle } from './Toggle';
import { useToggleContext } from './ToggleContext';
import { Toggles } from './Toggles';

export interface ToggleEntry {
  id: string;
  label: ReactNode;
  badgeText?: string | number | null;
  onClick?: (id: string) => void;
  /** What the segment shows below the bar. */
  component?: ReactNode;
}

interface ToggleHeaderProps extends Pick<BarProps, 'variant' | 'textColor'> {
  toggles?: readonly ToggleEntry[] | null;
}

/** The segments of a screen's views, sunk into its ground. */
export function ToggleHeader({ toggles, ...look }: ToggleHeaderProps) {
  const { setSelectedIndex } = useToggleContext();
  return (
    <Trough>
      {toggles && (
        <Toggles {...look}>
          {toggles.map(({ id, label, badgeText, onClick }, index) => (
            <Toggle
              key={id}
              label={label}
              badgeText={badgeText}
              onClick={() => {
                setSelectedIndex(index);
                onClick?.(id);
              }}
            />
          ))}
        </Toggles>
      )}
    </Trough>
  );
}

const Trough = styled.div`
  margin-bottom: 0.5rem;
  padding: 0.25rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[100]};
  box-shadow: ${({ theme }) => theme.shadow.inner};
`;
