import { history } from 'app/_helpers/history';
import { useValueText } from 'app/_translate/useValueText';
import { useSplitPaneActions } from 'app/navigation/SplitPane/SplitPaneContext';
import type {
  AssigneeType,
  CountRow,
} from 'app/vantor/hooks/dashboards/query/useHelpDeskDashboard';
import { styled, T6 } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { type ReactNode, useId } from 'react';
import { StaticList } from '../../shared/StaticList';
import { DaysBackParamMap, useHelpDeskContext } from '../HelpDeskContext';

/** A labelled block of the ticket counts. */
export function CountBlock({ label, children }: { label: ReactNode; children: ReactNode }) {
  const id = useId();
  return (
    <Block role="group" aria-labelledby={id}>
      <BlockLabel id={id}>{label}</BlockLabel>
      {children}
    </Block>
  );
}

/** Counts that each open their tickets in the room's post list. */
export function CountRows({ rows, type }: { rows: readonly CountRow[]; type?: AssigneeType }) {
  const { daysBackStateType } = useHelpDeskContext();
  const { setShowDetails } = useSplitPaneActions();
  const textOfValue = useValueText();
  const showTickets = ({ href }: CountRow) => {
    if (!href) return;
    void history.push(`${href}&days_back=${DaysBackParamMap[daysBackStateType]}`);
    setShowDetails(false);
  };
  const options = rows.map((row) => ({ ...row, name: textOfValue(row.name ?? row.label ?? '') }));
  return rows.length > 0 && <StaticList options={options} type={type} onClick={showTickets} />;
}

/** A block of counts; nothing if there are none. */
export const Counts = ({ label, rows }: { label: ReactNode; rows: readonly CountRow[] }) =>
  rows.length > 0 && (
    <CountBlock label={label}>
      <CountRows rows={rows} />
    </CountBlock>
  );

/** Lays blocks out side by side, wrapping as needed. */
export const Blocks = styled.div`
  display: flex;
  flex-wrap: wrap;
  column-gap: 1rem;
  > * {
    flex: 1 1 11rem;
    min-width: 0;
  }
`;

const Block = styled.div`
  margin-bottom: 1rem;
`;

export const BlockLabel = styled(T6.withComponent('h3'))`
  margin: 0 0 0.25rem;
  color: ${neutral(600)};
  overflow-wrap: anywhere;
`;
