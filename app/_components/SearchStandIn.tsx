import { useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import { type RefObject, useEffect, useEffectEvent, useLayoutEffect } from 'react';

/** Undefined unless the stand-in is, or was until just now, on the screen. */
let typed: string | undefined;

/** An empty field that takes the first letters while a search's own code still loads. */
export function SearchStandIn() {
  const label = useTranslate({ id: 'enter_keyword' });
  useLayoutEffect(() => {
    typed = '';
  }, []);
  // Later than the real field's layout effect, which needs it.
  useEffect(
    () => () => {
      typed = undefined;
    },
    [],
  );
  return (
    <Field
      autoFocus
      placeholder={label}
      aria-label={label}
      onChange={({ target }) => {
        typed = target.value;
      }}
    />
  );
}

/** Hands a search's own field, once it mounts, the focus and the text of its stand-in. */
export function useStandInText(
  input: RefObject<HTMLInputElement | null>,
  onChange: (text: string) => void,
) {
  const takeOver = useEffectEvent(() => {
    if (typed === undefined) return;
    input.current?.focus();
    if (typed) onChange(typed);
  });
  useLayoutEffect(() => takeOver(), []);
}

const Field = styled.input`
  box-sizing: border-box;
  width: 100%;
  height: 2.5rem;
  padding: 0 0.5rem;
  border: 0;
  border-radius: 0.375rem;
  outline: 2px solid var(--accent);
  background: ${({ theme }) => theme.color.neutral[100]};
  color: ${({ theme }) => theme.color.neutral[600]};
  font: 600 0.875rem / 1.25rem ${({ theme }) => theme.font.family};
`;
