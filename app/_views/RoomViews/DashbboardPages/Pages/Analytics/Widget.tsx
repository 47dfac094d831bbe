import { ToggleContextProvider, TogglePanel } from 'app/_components/Toggles/ToggleContext';
import { ToggleHeader } from 'app/_components/Toggles/ToggleHeader';
import { type PhraseId, Translate } from 'app/_translate';
import type { RoomAnalyticsReportType } from 'app/vantor/hooks/analytics/query/useRoomAnalyticsReportEmail';
import { styled } from 'lib/styling';
import type { ReactNode } from 'react';
import { Section, StyledFlexContainer, StyledLabel } from '../shared/Section';
import { AnalyticsDownloadButton } from './AnalyticsDownloadButton';

interface Views<View> {
  options: readonly { id: View; labelId: PhraseId }[];
  selected: View;
  onSelect: (view: View) => void;
}

interface WidgetProps<View> {
  titleId: PhraseId;
  /** Without it there is no report button. */
  report?: RoomAnalyticsReportType;
  views?: Views<View>;
  /** The content also takes the section's side padding. */
  fullWidth?: boolean;
  children: ReactNode;
}

/** A section of the analytics page: heading, report button, toggles and content. */
export function Widget<View extends string>(props: WidgetProps<View>) {
  const { titleId, report, views, fullWidth = false, children } = props;
  const selectedIndex = views?.options.findIndex(({ id }) => id === views.selected) ?? 0;
  const toggles = views?.options.map(({ id, labelId }) => ({
    id,
    label: <Translate id={labelId} />,
    onClick: () => views.onSelect(id),
  }));
  const content = fullWidth ? children : <Inset hideMarginBottom>{children}</Inset>;
  return (
    <Block>
      <ToggleContextProvider defaultSelected={selectedIndex}>
        <Inset hideMarginBottom>
          <Heading>
            <StyledLabel label={<Translate id={titleId} />} />
            {report && <AnalyticsDownloadButton downloadEnum={report} />}
          </Heading>
          {toggles && <ToggleHeader toggles={toggles} variant="fullWidth" textColor="primary" />}
        </Inset>
        {/* One panel for all views, so that a chart is updated rather than remounted. */}
        {toggles ? <TogglePanel value={selectedIndex}>{content}</TogglePanel> : content}
      </ToggleContextProvider>
    </Block>
  );
}

const Block = styled.section`
  padding: 0.5rem 0 1.25rem;
`;

const Inset = styled(Section)`
  && {
    padding-block: 0;
  }
`;

const Heading = styled(StyledFlexContainer)`
  min-height: 2.5rem;
  margin-bottom: 0.25rem;
  h2 {
    margin: 0;
  }
`;
