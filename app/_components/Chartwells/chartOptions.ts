/**
 * Describes the data of two kinds of chart, told apart by `type`, and turns either kind into lines
 * of text.
 */
interface AreaSeries {
  name?: string;
  /** One value per category. */
  data: readonly number[];
}

interface PiePoint {
  name: string;
  y: number;
}

interface PieSeries {
  name: string;
  data: readonly PiePoint[];
}

export interface AreaSplineOptions {
  type: 'areaspline';
  series: readonly AreaSeries[];
  /** The labels of the x axis. */
  categories: readonly string[];
}

export interface PieChartOptions {
  type: 'pie';
  series: readonly PieSeries[];
}

export type ChartOptions = AreaSplineOptions | PieChartOptions;

export const CHART_HEIGHT = 280;

/** A chart's values as lines of text. */
export function describeChart(options: ChartOptions): string[] {
  if (options.type === 'pie') {
    return options.series.flatMap(({ data }) => data.map(({ name, y }) => `${name}: ${y}`));
  }
  // The categories set the number of lines. With series [3, 5] and [7], the category "May" at
  // index 1 gives "May: 5, 0".
  return options.categories.map(
    (category, index) =>
      `${category}: ${options.series.map(({ data }) => data[index] ?? 0).join(', ')}`,
  );
}
