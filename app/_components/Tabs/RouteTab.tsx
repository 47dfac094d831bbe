import { ShowHideWrapper } from 'app/_components/ShowHideWrapper';
import { useHistory } from 'app/_helpers/history';
import { styled } from 'lib/styling';
import type { MouseEvent } from 'react';
import { useEntry } from './Bar';
import type { BarEntryProps } from './BarEntry';
import { Tab } from './Tab';

export interface RouteTabProps extends Omit<BarEntryProps, 'onClick' | 'id'> {
  id: string;
  /** Where the tab leads. The screen there selects it, not the click. */
  route?: string;
  /** Keeps the selection where it is by returning false. */
  onClick?: (event: MouseEvent) => unknown;
  onTabChange: (id: string) => void;
}

/** A tab that leads to an address or asks before it is selected; administrators can hide it. */
export function RouteTab({ route, id, onClick, onTabChange, ...rest }: RouteTabProps) {
  const { push } = useHistory();
  const { index, setSelectedIndex } = useEntry();

  const choose = (event: MouseEvent) => {
    if (route) {
      void push(route);
      onTabChange(id);
      return;
    }
    const answer = onClick?.(event);
    if (answer !== undefined && !answer) return;
    onTabChange(id);
    setSelectedIndex(index);
  };
  return (
    <Place>
      <ShowHideWrapper id={`tab-${id}`} variant="inner">
        <Tab {...rest} onClick={choose} />
      </ShowHideWrapper>
    </Place>
  );
}

const Place = styled.div`
  flex: 1;
`;
