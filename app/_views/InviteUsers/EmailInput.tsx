import {
  faCheck,
  faSpinner,
  faTriangleExclamation,
  faXmark,
} from '@fortawesome/free-solid-svg-icons';
import { Input } from 'app/_components/FormElements/Input';
import { afterPress } from 'app/_helpers/afterPress';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { isEmailAddress } from 'app/_helpers/isEmailAddress';
import { isTypingOutside } from 'app/_helpers/isFocusLost';
import { useTranslation } from 'app/_translate/TranslationContext';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { useEffect, useRef, useState } from 'react';
import { useInviteUsersContext } from './InviteUsersContext';
import { type Invitee, isPending, isValid, showsIsMember } from './invitees';

const LOOK_UP_DELAY = 300;

interface EmailInputProps {
  inviteUser: Invitee;
  onRemove: () => void;
}

/** An address, which is looked up when typing pauses or the field loses the focus. */
export function EmailInput({ inviteUser, onRemove }: EmailInputProps) {
  const { changeUser, lookUpUser } = useInviteUsersContext();
  const { translate } = useTranslation();
  const input = useRef<HTMLInputElement>(null);
  const lookUpSoon = useDebounce(() => {
    if (isPending(inviteUser)) void lookUpUser(inviteUser);
  }, LOOK_UP_DELAY);

  useEffect(() => {
    if (!isTypingOutside('#right-drawer')) input.current?.focus();
    return lookUpSoon.cancel;
  }, [lookUpSoon]);

  const label = translate('email_address');
  const [isLeft, setIsLeft] = useState(false);
  const problem = showsIsMember(inviteUser)
    ? 'invite_email_error'
    : isLeft && inviteUser.email && !isEmailAddress(inviteUser.email) && 'email_incomplete';
  return (
    <Input
      type="email"
      inputRef={input}
      aria-label={label}
      placeholder={label}
      value={inviteUser.email}
      onChange={({ target }) => {
        setIsLeft(false);
        changeUser(inviteUser.id, { email: target.value });
        lookUpSoon();
      }}
      onBlur={() => {
        lookUpSoon.flush();
        afterPress(() => setIsLeft(true));
      }}
      validationError={problem ? { message: translate(problem) } : null}
      endAdornment={
        <Adornments>
          <Status inviteUser={inviteUser} />
          <Icon icon={faXmark} title={translate('remove')} onClick={onRemove} />
        </Adornments>
      }
    />
  );
}

function Status({ inviteUser }: { inviteUser: Invitee }) {
  if (isPending(inviteUser)) return <Icon icon={faSpinner} spin />;
  if (isValid(inviteUser)) return <ValidIcon icon={faCheck} />;
  return inviteUser.email ? <Icon icon={faTriangleExclamation} /> : null;
}

const ValidIcon = styled(Icon)`
  color: ${brandTextColor('primary')};
`;

const Adornments = styled.span`
  display: flex;
  flex: none;
  margin-right: -0.875rem;
`;
