import { scrollHeight } from 'app/_components/Modals/scrollHeight';
import { styled, T4 } from 'lib/styling';
import { neutral } from 'lib/theme/themed';

/** The body of a dialog without padding, which scrolls when it is taller than the window. */
export const FormDialog = styled('div', { shouldForwardProp: (name) => name !== 'width' })<{
  width: string;
}>`
  display: flex;
  flex-direction: column;
  gap: 0.75rem;
  box-sizing: border-box;
  padding: 1rem;
  width: ${({ width }) => width};
  max-width: calc(100vw - 1rem);
  max-height: ${scrollHeight('10rem')};
  overflow-y: auto;
`;

/** Keeps clear of the close button. */
export const FormDialogTitle = styled(T4.withComponent('h2'))`
  margin: 0 1.5rem 0 0;
  color: ${neutral(700)};
`;
