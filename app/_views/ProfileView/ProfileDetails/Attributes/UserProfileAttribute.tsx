import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { FailureBoundary } from 'app/_components/FailureBoundary';
import { CallTextComponents } from 'app/_components/Profile/CallTextComponents';
import { Icon } from 'lib/components/Icon';
import { styled, T6, T7 } from 'lib/styling';
import type { ReactNode } from 'react';
import { DefaultValue, typeValueMap } from './attributeValues';

interface UserProfileAttributeProps {
  icon: IconDefinition;
  label: ReactNode;
  /** The field's type and name. */
  type?: string;
  name?: string;
  value?: unknown;
  /** Rendered instead of `value`. */
  valueComponent?: ReactNode;
}

/** One labelled value of a profile. */
export function UserProfileAttribute(props: UserProfileAttributeProps) {
  const { icon, label, type = '', name = '', value, valueComponent } = props;
  const Value = typeValueMap[type] ?? DefaultValue;
  return (
    <FailureBoundary resetKey={value}>
      <Row>
        <Icon icon={icon} />
        <Texts>
          <T7 as="div">{label}</T7>
          <Selectable as="div">{valueComponent ?? <Value value={value} />}</Selectable>
          <CallTextComponents name={name} value={String(value ?? '')} />
        </Texts>
      </Row>
    </FailureBoundary>
  );
}

const Row = styled.div`
  display: flex;
  gap: 0.25rem;
  padding: 0.25rem 0;
`;

const Texts = styled.div`
  flex: 1;
  align-self: center;
  min-width: 0;
`;

const Selectable = styled(T6)`
  overflow-wrap: anywhere;
  user-select: text;
`;
