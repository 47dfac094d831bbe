import { Progress } from 'app/_components/FormElements/Progress';
import { type PhraseId, Translate } from 'app/_translate';
import { Skeleton } from 'lib/components/Skeleton';
import { styled, T6 } from 'lib/styling';
import { type ReactNode, useId } from 'react';

interface ProgressBarProps {
  completed?: number;
  total?: number;
  /** The phrase may use `complete`, `total` and `percent`. */
  labelId?: PhraseId;
  label?: ReactNode;
  padded?: boolean;
  /** Until the figures are there, zeros would pass for them. */
  loading?: boolean;
}

/** A labelled progress line. */
export function ProgressBar({
  completed = 0,
  total = 0,
  labelId,
  label,
  padded,
  loading = false,
}: ProgressBarProps) {
  const id = useId();
  const progress = total ? (completed / total) * 100 : 0;
  const values = { complete: completed, total, percent: Math.round(progress) };
  return (
    <Column style={{ paddingBlock: padded ? '0.5rem' : 0 }}>
      <span id={id}>
        {loading ? (
          <Skeleton height="1.25rem" />
        ) : (
          labelId && <Translate id={labelId} extraProps={values} />
        )}
        {label}
      </span>
      <Progress aria-labelledby={id} value={progress} />
    </Column>
  );
}

const Column = styled(T6.withComponent('div'))`
  width: 100%;
  color: ${({ theme }) => theme.color.neutral[600]};
`;
