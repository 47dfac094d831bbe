import { Label } from 'app/_components/FormElements/Label';
import { styled } from 'lib/styling';
import { type ReactNode, useId } from 'react';

/** Several controls under one label. */
export function FieldGroup({ label, children }: { label: string; children: ReactNode }) {
  const labelId = useId();
  return (
    <Group role="group" aria-labelledby={labelId}>
      <Label id={labelId}>{label}</Label>
      {children}
    </Group>
  );
}

const Group = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.25rem;
`;

export const SideBySide = styled.div`
  display: flex;
  align-items: baseline;
  gap: 0.5rem;
  > * {
    min-width: 0;
  }
`;
