import { AreaSpline } from 'app/_components/Chartwells/AreaSpline';
import { PieChart } from 'app/_components/Chartwells/PieChart';
import { HeatMap } from 'app/_components/Map/HeatMap';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useAnalyticsContext } from './AnalyticsContext';
import { Widget } from './Widget';

const VIEWS = [
  { id: 'overall', labelId: 'overall' },
  { id: 'unique', labelId: 'unique' },
] as const;

export function PageViews() {
  const { translate } = useTranslation();
  const { pageViews, pageViewType, onSetPageView } = useAnalyticsContext();
  const { categories, values } = pageViews;
  if (!categories?.length || !values?.length) return null;
  return (
    <Widget
      fullWidth
      titleId="post_views"
      report={pageViewType === 'unique' ? 'unique_user_loop_views' : 'loop_page_views'}
      views={{ options: VIEWS, selected: pageViewType, onSelect: onSetPageView }}
    >
      <AreaSpline
        label={translate('post_views')}
        categories={categories}
        series={[{ data: values }]}
      />
    </Widget>
  );
}

export function ViewsByBrowser() {
  const { translate } = useTranslation();
  const { viewsByBrowser, viewsByBrowserType, onSetViewByBrowser } = useAnalyticsContext();
  if (!viewsByBrowser.length) return null;
  const isUnique = viewsByBrowserType === 'unique';
  return (
    <Widget
      titleId="engagement_method"
      report={
        isUnique ? 'unique_user_mobile_desktop_breakdown' : 'mobile_desktop_page_view_breakdown'
      }
      views={{ options: VIEWS, selected: viewsByBrowserType, onSelect: onSetViewByBrowser }}
    >
      <PieChart
        label={translate('views_by_device')}
        series={[{ name: translate('views'), data: viewsByBrowser }]}
      />
    </Widget>
  );
}

export function VisitorMap() {
  const { translate } = useTranslation();
  const { mapData, date } = useAnalyticsContext();
  if (!mapData.length) return null;
  return (
    <Widget fullWidth titleId="visitor_map" report="visitor_map_information">
      {/* The map reads its rows once, and a cached month doesn't remount the widgets. */}
      <HeatMap key={date} label={translate('visitor_map')} data={mapData} />
    </Widget>
  );
}
