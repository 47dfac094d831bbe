/*
 * Presents a mini app record as two groups of labelled values. resourcesOf() supplies the counts
 * and whether a database and an image exist, while the container activity comes straight from the
 * record's tasks. Detail is the shared line for both groups, and Mark turns a yes or no into an
 * icon.
 */
import { faCheckSquare, faDatabase, faXmarkSquare } from '@fortawesome/free-solid-svg-icons';
import { Translate, useTranslate } from 'app/_translate';
import type { MiniApp } from 'app/vantor/hooks/miniApps/query/useMiniApps';
import { Glyph, type IconDefinition } from 'lib/components/Glyph';
import { styled, T6 } from 'lib/styling';
import type { ReactNode } from 'react';
import { formatEvent, resourcesOf } from './miniAppRecord';

const PRESENT = '#27c527';
const ABSENT = '#d92b27';

export const Detail = ({ label, value }: { label: ReactNode; value: ReactNode }) => (
  <Line>
    {label}: {value}
  </Line>
);

/** What a mini app consists of, and what its containers do. */
export function Details({ app }: { app: MiniApp }) {
  const { roomCount, groups, hasDatabase, imageUrl } = resourcesOf(app);
  // A record without tasks shows 0 running and the phrase for no recent events. The default of 0
  // covers undefined, not null.
  const { runningCount = 0, lastEvent } = app.tasks ?? {};
  return (
    <>
      <Facts>
        <Detail label={<Translate id="rooms" />} value={roomCount} />
        <Detail label={<Translate id="groups" />} value={groups.length} />
        <Detail
          label={<Translate id="database_without_colon" />}
          value={<Mark isPresent={hasDatabase} icon={faDatabase} />}
        />
        <Detail
          label={<Translate id="container" />}
          value={<Mark isPresent={Boolean(imageUrl)} icon={faCheckSquare} />}
        />
      </Facts>
      {/* Events can be long: the focus lets the keyboard scroll them. */}
      <Activity tabIndex={0}>
        <Detail label={<Translate id="tasks_running" />} value={runningCount} />
        <Detail
          label={<Translate id="latest_event" />}
          value={lastEvent ? formatEvent(lastEvent) : <Translate id="no_recent_events" />}
        />
      </Activity>
    </>
  );
}

/**
 * The state is told by shape and colour, and by a translated yes or no for screen readers. The
 * icon passed in appears only when the thing is present; otherwise the cross replaces it.
 */
function Mark({ isPresent, icon }: { isPresent: boolean; icon: IconDefinition }) {
  const name = useTranslate({ id: isPresent ? 'yes' : 'no' });
  return (
    <span role="img" aria-label={name} style={{ color: isPresent ? PRESENT : ABSENT }}>
      <Glyph icon={isPresent ? icon : faXmarkSquare} />
    </span>
  );
}

/**
 * Wraps between details, while Line keeps each single one unbroken.
 */
const Facts = styled.div`
  display: flex;
  flex-wrap: wrap;
  column-gap: 1.5rem;
`;

const Activity = styled.div`
  overflow-x: auto;
`;

/**
 * The nowrap is what makes a long event overflow, so it belongs together with the sideways
 * scrolling of Activity.
 */
const Line = styled(T6.withComponent('div'))`
  padding: 0.125rem 0;
  white-space: nowrap;
`;
