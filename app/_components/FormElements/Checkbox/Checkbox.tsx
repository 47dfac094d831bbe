import { styled, T6, type Theme } from 'lib/styling';
import { lighten } from 'lib/theme/colors';
import { useFieldLabel } from '../FieldLabelContext';
import type { ControlProps } from '../withWrapper';
import { CheckControl } from './CheckControl';
import { SwitchControl, type SwitchControlProps } from './SwitchControl';

export const CheckboxVariant = { check: 'check', switch: 'switch' } as const;
export type CheckboxVariant = keyof typeof CheckboxVariant;

interface RowLook {
  /** In the primary colour. */
  secondary?: boolean;
  /** In white. */
  tertiary?: boolean;
  noBorder?: boolean;
}

interface CheckboxProps extends RowLook, SwitchControlProps {
  variant?: CheckboxVariant;
}

/** A labelled row with a check box or a switch at its right end. */
export function Checkbox({
  label,
  variant,
  secondary,
  tertiary,
  noBorder,
  className = '',
  fullWidth,
  onError: _,
  relative,
  locked,
  lockedAndDeselected,
  loading,
  ...input
}: CheckboxProps & ControlProps) {
  const labelId = useFieldLabel();
  const isDisabled = Boolean(locked || input.disabled);
  const switchProps = { relative, locked, lockedAndDeselected, loading };
  // For an organisation's custom CSS.
  const classes = [
    'form-control-root',
    className,
    secondary && 'secondary',
    tertiary && 'tertiary',
  ];
  return (
    <Row
      className={classes.filter(Boolean).join(' ')}
      {...{ secondary, tertiary, noBorder, fullWidth, isDisabled }}
    >
      {label && (
        <Text className={input.disabled ? 'label-root disabled' : 'label-root'}>{label}</Text>
      )}
      {variant === CheckboxVariant.switch ? (
        <SwitchControl aria-labelledby={labelId} {...input} {...switchProps} />
      ) : (
        <CheckControl aria-labelledby={labelId} {...input} disabled={isDisabled} />
      )}
    </Row>
  );
}

const HOVER_SHIFT = 0.1;

function colors({ color }: Theme, { secondary, tertiary }: RowLook) {
  const { primary, primaryText, neutral, white } = color;
  if (tertiary) return { fill: white, border: white, hover: neutral[50], pressed: neutral[100] };
  if (secondary) {
    const hover = lighten(primary, HOVER_SHIFT);
    return { fill: primary, border: primary, hover, pressed: neutral[200], text: primaryText };
  }
  return { fill: neutral[50], border: neutral[200], hover: neutral[100], pressed: neutral[200] };
}

interface RowProps extends RowLook {
  fullWidth?: boolean;
  isDisabled: boolean;
}

const ownProps = ['secondary', 'tertiary', 'noBorder', 'fullWidth', 'isDisabled'];

const Row = styled('label', {
  shouldForwardProp: (name) => !ownProps.includes(name),
})<RowProps>(({ theme, noBorder, fullWidth, isDisabled, ...look }) => {
  const { fill, border, hover, pressed, text } = colors(theme, look);
  return {
    position: 'relative',
    display: 'flex',
    alignItems: 'center',
    boxSizing: 'border-box',
    width: fullWidth ? '100%' : 'fit-content',
    minHeight: '2.5rem',
    paddingRight: '2.5rem',
    border: noBorder ? 0 : `2px solid ${border}`,
    borderRadius: '0.375rem',
    background: fill,
    color: text ?? theme.color.neutral[isDisabled ? 400 : 600],
    cursor: isDisabled ? 'default' : 'pointer',
    '&:focus-within::after': {
      content: "''",
      position: 'absolute',
      inset: '-6px',
      border: '2px solid var(--accent)',
      borderRadius: '0.5rem',
      pointerEvents: 'none',
    },
    '&& input': { outline: 'none' },
    // On a primary background, the switch's track needs an outline to be visible.
    ...(look.secondary && { '[role=switch]': { boxShadow: `0 0 0 1px ${text}` } }),
    ...(!isDisabled && {
      '@media (hover: hover)': { '&:hover': { background: hover } },
      '&&:active': { background: pressed },
    }),
  };
});

const Text = styled(T6)`
  padding: 0.5rem 0 0.5rem 0.5rem;
  user-select: none;
`;
