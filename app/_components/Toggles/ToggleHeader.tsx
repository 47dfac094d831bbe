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
  hasPanels?: boolean;
}

/** A segmented control on an inset background, for switching between a screen's views. */
export function ToggleHeader({ toggles, hasPanels = true, ...appearance }: ToggleHeaderProps) {
  const { setSelectedIndex } = useToggleContext();
  return (
    <Track>
      {toggles && (
        <Toggles {...appearance}>
          {toggles.map(({ id, label, badgeText, onClick }, index) => (
            <Toggle
              key={id}
              label={label}
              badgeText={badgeText}
              {...(!hasPanels && { 'aria-controls': undefined })}
              onClick={() => {
                setSelectedIndex(index);
                onClick?.(id);
              }}
            />
          ))}
        </Toggles>
      )}
    </Track>
  );
}

const Track = styled.div`
  margin-bottom: 0.5rem;
  padding: 0.25rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[100]};
  box-shadow: ${({ theme }) => theme.shadow.inner};
`;
