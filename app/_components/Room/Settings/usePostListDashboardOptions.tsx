import { Translate } from 'app/_translate';
import { type ReactNode, useMemo } from 'react';
import { getDefaultViews, type ViewChoice } from './defaultViews';

export interface ViewOption {
  label: ReactNode;
  value: string;
}

export interface ViewOptions {
  postListOptions: ViewOption[];
  dashboardOptions: ViewOption[];
  mobileViewOptions: ViewOption[];
}

const toOption = ({ labelId, value }: ViewChoice): ViewOption => ({
  label: <Translate id={labelId} />,
  value,
});

/** The choices for a room's default views, and the defaults that suit its folders' forms. */
export function usePostListDashboardOptions({
  forms,
}: {
  forms: readonly { type?: string | null }[];
}) {
  return useMemo(() => {
    const { postLists, dashboards, mobileViews, ...defaults } = getDefaultViews(forms);
    return {
      postListOptions: postLists.map(toOption),
      dashboardOptions: dashboards.map(toOption),
      mobileViewOptions: mobileViews.map(toOption),
      ...defaults,
    };
  }, [forms]);
}
