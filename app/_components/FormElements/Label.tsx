import { faInfoCircle } from '@fortawesome/free-solid-svg-icons';
import { lazyOptional } from 'app/_helpers/lazy';
import { useTranslate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { styled, T6 } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { type ReactNode, Suspense } from 'react';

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
  const info = (
    <Info type="button" aria-label={name}>
      <Glyph icon={faInfoCircle} />
    </Info>
  );
  return (
    <Suspense fallback={info}>
      <Tooltip describeChild title={text}>
        {info}
      </Tooltip>
    </Suspense>
  );
}

const Row = styled.div`
  display: flex;
  align-items: center;
`;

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
  margin-left: 0.25rem;
  padding: 0;
  border: 0;
  background: none;
  color: inherit;
  cursor: help;
`;
