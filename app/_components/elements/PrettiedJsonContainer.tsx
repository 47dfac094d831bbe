import TextareaAutosize from '@mui/material/TextareaAutosize';
import { styled, useTheme } from 'lib/styling';

interface PrettiedJsonContainerProps {
  value: unknown;
  inheritTextColor?: boolean;
}

/** Quotes that were escaped once or twice. */
const ESCAPED_QUOTE = /\\{1,3}"/g;

/** A read-only view of a JSON value. */
export function PrettiedJsonContainer({
  value,
  inheritTextColor = true,
}: PrettiedJsonContainerProps) {
  const { color } = useTheme();
  const text = typeof value === 'string' ? value : (JSON.stringify(value, null, 2) ?? '');
  return (
    <Text
      disabled
      aria-label="JSON"
      value={text.replace(ESCAPED_QUOTE, '"')}
      style={{ color: inheritTextColor ? color.neutral[600] : '#000' }}
    />
  );
}

const Text = styled(TextareaAutosize)`
  box-sizing: border-box;
  width: 100%;
  border: 0;
  background: none;
  font-family: inherit;
  font-size: inherit;
  resize: none;
`;
