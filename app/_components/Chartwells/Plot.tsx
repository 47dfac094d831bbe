/*
 * Draws an area chart or a pie from one options object, inside the palette wrapper. The `type`
 * field picks the branch and narrows the union, so each chart gets only the options meant for it.
 * Both take their colours from the theme and their empty-state text from the translations. The pie
 * also keeps the selected slice as local state, which is lost when it unmounts.
 */
import { LineChart } from '@mui/x-charts/LineChart';
import { PieChart } from '@mui/x-charts/PieChart';
import { pageLanguage } from 'app/_helpers/localDate';
import { useTranslate } from 'app/_translate';
import { useTheme } from 'lib/styling';
import { readableOn } from 'lib/theme/readableOn';
import { useState } from 'react';
import { KitPalette } from '../KitPalette';
import {
  type AreaSplineOptions,
  CHART_HEIGHT,
  type ChartOptions,
  type PieChartOptions,
} from './chartOptions';

/** Indexes of the theme's backgrounds that differ clearly and show in light and dark. */
const SLICE_COLORS = [2, 7, 4, 1, 11, 12, 5, 3];

/** The library writes numbers in the browser's language, and those of an axis in English. */
const valueFormatter = (value: number | null) => value?.toLocaleString(pageLanguage()) ?? '';

/** The only module that imports the chart library. */
export default function Plot({ options }: { options: ChartOptions }) {
  return (
    <KitPalette>{options.type === 'pie' ? <Pie {...options} /> : <Area {...options} />}</KitPalette>
  );
}

/**
 * Values and categories match by index, so the n-th value stands at the n-th category. The y axis
 * starts at 0 with ticks at least 1 apart, so low counts get no ticks at fractions such as 0.5.
 */
function Area({ series, categories }: AreaSplineOptions) {
  const { white, primary } = useTheme().color;
  const noData = useTranslate({ id: 'no_results' });
  return (
    <LineChart
      hideLegend
      height={CHART_HEIGHT}
      localeText={{ noData }}
      margin={{ left: 0, right: 24, top: 16, bottom: 0 }}
      grid={{ horizontal: true }}
      xAxis={[{ scaleType: 'point', data: categories, tickLabelMinGap: 16, height: 32 }]}
      yAxis={[
        {
          min: 0,
          tickMinStep: 1,
          width: 44,
          disableLine: true,
          disableTicks: true,
          valueFormatter,
        },
      ]}
      series={series.map(({ name, data }) => ({
        label: name,
        data,
        valueFormatter,
        area: true,
        curve: 'monotoneX',
        // A single value makes no curve.
        showMark: data.length === 1,
        color: readableOn(white, primary),
      }))}
      sx={{ '.MuiLineChart-area': { filter: 'none', opacity: 1 } }}
    />
  );
}

/**
 * The plot is 48 pixels lower than the chart's frame, which leaves room for the legend below it.
 */
function Pie({ series }: PieChartOptions) {
  const { white, primary, indexedBackgrounds } = useTheme().color;
  const noData = useTranslate({ id: 'no_results' });
  // The index of the selected slice, or undefined for none. Checks must compare with undefined,
  // since 0 is the first slice. A click on slice 2 stores 2, and another click on it clears the
  // selection. The highlight then gets null rather than undefined, which keeps it controlled by
  // this state.
  const [selected, setSelected] = useState<number>();
  // The first slice takes background 2, the second background 7, and so on; an index that the
  // theme lacks falls back to the primary colour. A ninth slice starts over with the first colour.
  const colors = SLICE_COLORS.map((index) => indexedBackgrounds[index] ?? primary);
  return (
    <PieChart
      height={CHART_HEIGHT - 48}
      localeText={{ noData }}
      margin={12}
      colors={colors}
      series={series.map(({ name, data }) => ({
        data: data.map((point) => ({ label: point.name, value: point.y })),
        valueFormatter: ({ value }) => `${name}: ${value}`,
        highlightScope: { highlight: 'item', fade: 'global' },
        highlighted: { additionalRadius: 8 },
        id: name,
      }))}
      highlightedItem={
        selected === undefined ? null : { seriesId: series[0]?.name ?? '', dataIndex: selected }
      }
      onItemClick={(_, { dataIndex }) =>
        setSelected(dataIndex === selected ? undefined : dataIndex)
      }
      slotProps={{
        legend: { direction: 'horizontal', position: { vertical: 'bottom', horizontal: 'center' } },
      }}
      sx={{ '.MuiPieChart-arc': { cursor: 'pointer', stroke: white } }}
    />
  );
}
