import { styled } from 'lib/styling';
import type { ReactNode } from 'react';
import { ToggleContextProvider, TogglePanel } from './ToggleContext';
import { type ToggleEntry, ToggleHeader } from './ToggleHeader';

interface ToggleContentViewProps {
  /** Pass null to show `contentComponent` instead. */
  toggles?: readonly ToggleEntry[] | null;
  defaultSelected?: number;
  /** Shown where there are no toggles. */
  contentComponent?: ReactNode;
}

/** Several views of one thing, and the bar that switches between them. */
export const ToggleContentView = ({
  toggles = [],
  defaultSelected = 0,
  contentComponent,
}: ToggleContentViewProps) => {
  // Without components the bar filters what follows on the screen, and no panel is its own.
  const hasPanels = toggles?.some(({ component }) => component);
  return (
    <Column>
      <ToggleContextProvider defaultSelected={defaultSelected}>
        <ToggleHeader
          toggles={toggles}
          hasPanels={hasPanels}
          variant="fullWidth"
          textColor="primary"
        />
        <Panels>
          {toggles
            ? hasPanels &&
              toggles.map(({ id, component }, index) => (
                <TogglePanel key={id} value={index}>
                  {component}
                </TogglePanel>
              ))
            : contentComponent}
        </Panels>
      </ToggleContextProvider>
    </Column>
  );
};

const Column = styled.div`
  height: 100%;
  border-radius: 0.375rem;
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const Panels = styled.div`
  height: 100%;
`;
