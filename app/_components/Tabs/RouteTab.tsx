import { useHistory } from 'app/_helpers/history';
import { styled } from 'lib/styling';
import type { MouseEvent } from 'react';
import { ShowHideWrapper } from '../ShowHideWrapper/ShowHideWrapper';
import { useEntry } from './Bar';
import type { BarEntryProps } from './BarEntry';
import { Tab } from './Tab';

export interface RouteTabProps extends Omit<BarEntryProps, 'onClick' | 'id'> {
  id: string;
  /** The path to navigate to. The target screen selects the tab, not the click. */
  route?: string;
  /** Return false to prevent the selection. */
  onClick?: (event: MouseEvent) => unknown;
  onTabChange: (id: string) => void;
}

/** A tab that navigates to a route or can veto its selection. Administrators can hide it. */
export function RouteTab({ route, id, onClick, onTabChange, ...rest }: RouteTabProps) {
  const { push } = useHistory();
  const { index, setSelectedIndex, variant } = useEntry();

  const choose = (event: MouseEvent) => {
    if (route) {
      void push(route);
      onTabChange(id);
      return;
    }
    const result = onClick?.(event);
    if (result !== undefined && !result) return;
    onTabChange(id);
    setSelectedIndex(index);
  };
  return (
    <Cell isScrolled={variant === 'scrollable'}>
      <ShowHideWrapper id={`tab-${id}`} variant="inner">
        <Tab {...rest} onClick={choose} />
      </ShowHideWrapper>
    </Cell>
  );
}

const Cell = styled('div', { shouldForwardProp: (name) => name !== 'isScrolled' })<{
  isScrolled: boolean;
}>`
  flex: ${({ isScrolled }) => (isScrolled ? '1 0 auto' : 1)};
`;
