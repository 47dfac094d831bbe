import { Chartwell } from './Chartwell';
import type { AreaSplineOptions } from './chartOptions';

type AreaSplineProps = Omit<AreaSplineOptions, 'type'> & { label: string };

/** A filled curve in the primary colour. A new first value rebuilds it; other changes animate. */
export const AreaSpline = ({ label, series, categories }: AreaSplineProps) => (
  <Chartwell
    key={series[0]?.data[0]}
    label={label}
    options={{ type: 'areaspline', series, categories }}
  />
);
