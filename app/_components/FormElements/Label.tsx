/*
 * Renders a field's label with an optional star and an optional info button that explains the
 * field. The tooltip around that button is loaded lazily, and the bare button stands in until
 * then. One state records what opened the tooltip, and it decides which events may close it again.
 */
import { faInfoCircle } from '@fortawesome/free-solid-svg-icons';
import { lazyOptional } from 'app/_helpers/lazy';
import { useTranslate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { styled, T6 } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { type ReactNode, Suspense, useState } from 'react';

/** Lazy, because few labels have a tooltip. */
const Tooltip = lazyOptional(
  () => import('app/_components/Tooltip/Tooltip'),
  ({ children }) => children,
);

interface LabelProps {
  id?: string;
  htmlFor?: string;
  children: ReactNode;
  required?: boolean;
  /** Explains the field in a tooltip of its own. */
  tooltipInfo?: ReactNode;
}

/**
 * The info button sits beside the `label` element and not in it, so its name doesn't become part
 * of the field's name.
 */
export function Label({ id, htmlFor, children, required, tooltipInfo }: LabelProps) {
  return (
    <Row>
      <Text id={id} htmlFor={htmlFor}>
        <T6>{children}</T6>
        {required && <Mark aria-hidden>*</Mark>}
      </Text>
      {tooltipInfo && <Explanation text={tooltipInfo} />}
    </Row>
  );
}

function Explanation({ text }: { text: ReactNode }) {
  const name = useTranslate({ id: 'field_information', defaultText: 'About this field' });
  // Undefined means closed. A press outranks the pointer: `onOpen` keeps an existing "press" and
  // sets "pointer" only when there is no cause yet.
  const [cause, setCause] = useState<'pointer' | 'press'>();
  // A click on a tooltip opened by hovering turns "pointer" into "press" and so pins it; the next
  // click closes it.
  const press = () => setCause(cause === 'press' ? undefined : 'press');
  const info = (
    <Info type="button" aria-label={name} onClick={press} onBlur={() => setCause(undefined)}>
      <Glyph icon={faInfoCircle} />
    </Info>
  );
  return (
    <Suspense fallback={info}>
      <Tooltip
        describeChild
        title={text}
        open={cause !== undefined}
        onOpen={() => setCause(cause ?? 'pointer')}
        // A tap has no pointer that stays, so what it opens stays until one taps elsewhere.
        onClose={({ type }) => (cause !== 'press' || type === 'keydown') && setCause(undefined)}
      >
        {info}
      </Tooltip>
    </Suspense>
  );
}

const Row = styled.div`
  display: flex;
  align-items: center;
`;

/**
 * `min-width: 0` lets this flex item become narrower than its longest word, which can then break.
 */
const Text = styled.label`
  margin: 0 0.25rem;
  min-width: 0;
  overflow-wrap: anywhere;
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const Mark = styled(T6)`
  color: ${brandTextColor('primary')};
`;

const Info = styled.button`
  min-width: 1.5rem;
  height: 1.5rem;
  padding: 0;
  border: 0;
  background: none;
  color: inherit;
  cursor: help;
`;
