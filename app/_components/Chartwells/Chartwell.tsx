import { visuallyHidden } from 'app/_components/visuallyHidden';
import { lazy } from 'app/_helpers/lazy';
import { Skeleton } from 'lib/components/Skeleton';
import { styled } from 'lib/styling';
import { Suspense } from 'react';
import { CHART_HEIGHT, type ChartOptions, describeChart } from './chartOptions';

const Plot = lazy(() => import('./Plot'));

interface ChartwellProps {
  /** The chart's accessible name. */
  label: string;
  options: ChartOptions;
}

/** A chart, with its values as text for screen readers. The library loads on first use. */
export const Chartwell = ({ label, options }: ChartwellProps) => (
  <Figure aria-label={label}>
    <Suspense fallback={<Skeleton width="100%" height="100%" />}>
      <Plot options={options} />
    </Suspense>
    <Values>{describeChart(options).join('; ')}</Values>
  </Figure>
);

const Figure = styled.figure`
  position: relative;
  height: ${CHART_HEIGHT}px;
  margin: 0;
`;

const Values = styled.p`
  ${visuallyHidden}
  top: 0;
`;
