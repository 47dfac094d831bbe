import { Chartwell } from './Chartwell';
import type { PieChartOptions } from './chartOptions';

type PieChartProps = Omit<PieChartOptions, 'type'> & { label: string };

/** A pie with a legend and one colour per slice. A click selects a slice. */
export const PieChart = ({ label, series }: PieChartProps) => (
  <Chartwell label={label} options={{ type: 'pie', series }} />
);
