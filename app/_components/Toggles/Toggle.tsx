import { styled } from 'lib/styling';
import { useEntry } from '../Tabs/Bar';
import { BarEntry, type BarEntryProps } from '../Tabs/BarEntry';

/** One segment; the chosen one is raised. */
export function Toggle(props: BarEntryProps) {
  const { variant, textColor } = useEntry();
  return (
    <StyledToggle
      isWide={variant === 'fullWidth'}
      isRaisable={textColor === 'primary'}
      {...props}
    />
  );
}

const styleProps = ['isWide', 'isRaisable'];

const StyledToggle = styled(BarEntry, { shouldForwardProp: (name) => !styleProps.includes(name) })<{
  isWide: boolean;
  isRaisable: boolean;
}>`
  flex: ${({ isWide }) => (isWide ? 1 : 'none')};
  min-height: 2.25rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[100]};
  color: ${({ theme }) => theme.color.neutral[500]};
  transition: background 0.2s ease;
  &[aria-selected='true'] {
    ${({ theme, isRaisable }) =>
      isRaisable && {
        background: theme.color.white,
        color: theme.color.neutral[600],
        boxShadow: theme.shadow.light,
      }}
  }
`;
