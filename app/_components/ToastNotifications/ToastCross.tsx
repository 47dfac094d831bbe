import { faTimes } from '@fortawesome/free-solid-svg-icons';
import { useTranslate } from 'app/_translate';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { useSnackbar } from './useSnackbar';

/** The close button of the toast with the given key. */
export function ToastCross({ id }: { id: string }) {
  const { closeSnackbar } = useSnackbar();
  const label = useTranslate({ id: 'close' });
  return (
    <Cross type="button" aria-label={label} onClick={() => closeSnackbar(id)}>
      <Icon icon={faTimes} />
    </Cross>
  );
}

const Cross = styled.button`
  flex: none;
  padding: 0;
  border: 0;
  border-radius: 0.375rem;
  background: none;
  color: inherit;
  cursor: pointer;
  &:focus-visible {
    outline: 2px solid currentColor;
    outline-offset: -4px;
  }
`;
