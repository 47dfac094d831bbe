import { styled } from 'lib/styling';
import { Bar, type BarProps } from './Bar';
import { useTabContext } from './TabContext';

/** The bar of tabs above the panels that they show. */
export const Tabs = (props: BarProps) => <TabBar {...props} selection={useTabContext()} />;

const TabBar = styled(Bar)`
  min-height: 2rem;
`;
