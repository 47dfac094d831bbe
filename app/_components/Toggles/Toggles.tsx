import { styled } from 'lib/styling';
import { Bar, type BarProps } from '../Tabs/Bar';
import { useToggleContext } from './ToggleContext';

/** The segments of a control of which one is chosen. */
export const Toggles = (props: BarProps) => <ToggleBar {...props} selection={useToggleContext()} />;

const ToggleBar = styled(Bar)`
  align-items: stretch;
  min-height: 2.5rem;
`;
