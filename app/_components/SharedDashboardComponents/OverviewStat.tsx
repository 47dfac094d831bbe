import { useFormatSecondsToString } from 'app/_helpers/hooks/useFormatSecondsToString';
import { Translate } from 'app/_translate';
import { Icon } from 'lib/components/Icon';
import { Spinner } from 'lib/components/Spinner';
import { styled, T3, T6 } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { neutral } from 'lib/theme/themed';
import { OverviewStatType } from './OverviewStatType';
import { iconMap, labelMap } from './overviewStatMaps';

interface OverviewStatProps {
  type: OverviewStatType;
  /** In seconds, for the two durations. */
  count?: number;
  /** Shows a spinner in place of the label, and no figure. */
  loading?: boolean;
}

/** One figure, with its icon and label. */
export function OverviewStat({ type, count = 0, loading = false }: OverviewStatProps) {
  const { format } = useFormatSecondsToString();
  const isDuration =
    type === OverviewStatType.averageFirstResponse || type === OverviewStatType.averageCloseTime;
  return (
    <Column>
      <Picture icon={iconMap[type]} />
      <T3>{loading ? '–' : isDuration ? format(count) : count}</T3>{' '}
      {loading ? (
        <Spinner size={40} isRelative noPadding />
      ) : (
        <T6>
          <Translate id={labelMap[type]} extraProps={{ smart_count: count }} />
        </T6>
      )}
    </Column>
  );
}

/** Figures side by side, with even space around them. Wraps on a phone. */
export const OverviewStats = styled.div`
  display: flex;
  flex-wrap: wrap;
  justify-content: space-around;
  row-gap: 1rem;
`;

const Column = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  min-width: 8rem;
  color: ${neutral(600)};
  text-align: center;
`;

const Picture = styled(Icon)`
  color: ${brandTextColor('primary')};
  font-size: 1.5rem;
`;
