import { faEye } from '@fortawesome/free-solid-svg-icons';
import type { ViewsSource } from 'app/_components/MenuDropdowns/ViewsMenu';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { lazy } from 'app/_helpers/lazy';
import { useTranslate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import type { ReactNode } from 'react';
import { CountButton, WidgetFrame } from './widgetParts';

const ViewsMenu = lazy(() => import('app/_components/MenuDropdowns/ViewsMenu'));

interface ViewsWidgetProps extends ViewsSource {
  viewsCount: number | '';
  /** Buttons before the count, in the same frame. */
  children?: ReactNode;
}

/** The view count, with its lists of who has read and who hasn't. Administrators can hide it. */
export function ViewsWidget({ viewsCount, children, ...source }: ViewsWidgetProps) {
  const label = useTranslate({ id: 'views' });
  return (
    <ShowHideWrapper id="views-widget">
      <WidgetFrame>
        {children}
        <CountButton
          label={label}
          count={viewsCount}
          icon={
            <Eye>
              <Glyph icon={faEye} />
            </Eye>
          }
          renderMenu={(menu) => <ViewsMenu {...menu} {...source} />}
        />
      </WidgetFrame>
    </ShowHideWrapper>
  );
}

const Eye = styled.span`
  display: flex;
  color: ${brandTextColor('primary')};
  font-size: 1rem;
`;
