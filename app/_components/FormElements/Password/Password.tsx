/*
 * Adds an icon to the text field that switches its text between hidden and readable. One state
 * drives the input's type, the icon and its title, so they change together.
 */
import { faEye, faEyeSlash } from '@fortawesome/free-solid-svg-icons';
import { useTranslate } from 'app/_translate';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { useState } from 'react';
import { Input, type InputProps } from '../Input/Input';
import type { ControlProps } from '../withWrapper';

/** A password field whose text can be shown. */
export function Password(props: InputProps & ControlProps) {
  // Local to this component, so a remount hides the text again.
  const [isShown, setShown] = useState(false);
  const show = useTranslate({ id: 'show_password', defaultText: 'Show the password' });
  const hide = useTranslate({ id: 'hide_password', defaultText: 'Hide the password' });
  // `type` follows the spread props, so one from the caller has no effect.
  return (
    <Row>
      <Input {...props} type={isShown ? 'text' : 'password'} />
      <Icon
        icon={isShown ? faEyeSlash : faEye}
        title={isShown ? hide : show}
        onClick={() => setShown(!isShown)}
      />
    </Row>
  );
}

const Row = styled.div`
  display: flex;
  flex: 1;
  color: ${({ theme }) => theme.color.neutral[600]};
`;
