import { Label } from 'app/_components/FormElements/Label';
import { styled } from 'lib/styling';
import { createContext, type ReactNode, use, useCallback, useId, useRef } from 'react';

const FocusContext = createContext(() => {});

/** Call it before a focused control removes itself, so that the focus stays in its section. */
export const useFocusSection = () => use(FocusContext);

export function Section({ label, children }: { label?: ReactNode; children: ReactNode }) {
  const labelId = useId();
  const group = useRef<HTMLDivElement>(null);
  const focus = useCallback(() => group.current?.focus({ preventScroll: true }), []);
  return (
    <Group ref={group} tabIndex={-1} {...(label && { role: 'group', 'aria-labelledby': labelId })}>
      {label && (
        <Heading>
          <Label id={labelId}>{label}</Label>
        </Heading>
      )}
      <FocusContext value={focus}>{children}</FocusContext>
    </Group>
  );
}

const Group = styled.div`
  outline: none;
`;

const Heading = styled.div`
  margin-bottom: 0.25rem;
`;
