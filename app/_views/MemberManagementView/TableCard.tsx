import { DebouncedClearableInput } from 'app/_components/FormElements/DebouncedClearableInput';
import { Header } from 'app/_components/SharedDashboardComponents/Header';
import { TabCard } from 'app/_views/tabLayout';
import { styled } from 'lib/styling';
import type { ReactNode } from 'react';

/** Leaves room for both headers, so that the whole table fits on the screen. */
export const GRID_HEIGHT = 'max(20rem, calc(100dvh - 12rem))';

/** The frame of a tab with a wide table. */
export const TableCard = ({ label, children }: { label: ReactNode; children: ReactNode }) => (
  <TabCard>
    <Header type="groupManagement" label={label} headingTag="h2" fullScreen />
    <Content>{children}</Content>
  </TabCard>
);

const Content = styled.div`
  padding: 0.5rem;
`;

/** The search box and whatever belongs beside it. */
export const Toolbar = styled.div`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  gap: 0 1rem;
`;

interface TableFilterProps {
  label: string;
  value: string;
  onChange: (text: string) => void;
}

export const TableFilter = ({ label, value, onChange }: TableFilterProps) => (
  <SearchBox>
    <DebouncedClearableInput searchLabel={label} value={value} onChange={onChange} />
  </SearchBox>
);

const SearchBox = styled.div`
  flex: 1 1 20rem;
  max-width: 25rem;
`;
