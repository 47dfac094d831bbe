import { styled } from 'lib/styling';
import { Bar, type BarProps } from '../Tabs/Bar';
import { useToggleContext } from './ToggleContext';

/** A segmented control with one selected segment. */
export const Toggles = (props: BarProps) => <ToggleBar {...props} selection={useToggleContext()} />;

const ToggleBar = styled(Bar)`
  align-items: stretch;
  min-height: 2.5rem;
`;
