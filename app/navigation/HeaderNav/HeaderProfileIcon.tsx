/*
 * Shows the current user's avatar as a button and opens a menu below it on a click. The menu's
 * items come from a separate hook, which also reports when a reload is under way; a toast then
 * asks the member to wait. The menu's code is loaded apart from the header, and the anchor element
 * ties the button and the menu together.
 */
import { faUserCircle } from '@fortawesome/free-solid-svg-icons';
import { useMenuAnchor } from 'app/_components/Buttons/useMenuAnchor';
import { UserAvatar } from 'app/_components/elements/UserAvatar';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { usePreloadAfterFirstList } from 'app/_helpers/firstList';
import { lazy } from 'app/_helpers/lazy';
import { useTranslate } from 'app/_translate';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { lighten } from 'lib/theme/colors';
import { Suspense } from 'react';
import { useHeaderProfileItems } from './useHeaderProfileItems';

/**
 * Lazy loading expects a default export, so the named one is wrapped. Suspense surrounds just the
 * menu and has no fallback: while the code loads, the button stays in place and nothing else
 * appears.
 */
const DropDownMenu = lazy(async () => {
  const { DropDownMenu } = await import('app/_components/Buttons/DropDownMenu');
  return { default: DropDownMenu };
});

const AVATAR_SIZE = 30;
const HOVER_SHIFT = 0.1;

/** The member's avatar, which opens the profile menu. */
export function HeaderProfileIcon() {
  const { data: user, error } = useUser();
  const { items, reloading } = useHeaderProfileItems();
  const { anchor, open, close } = useMenuAnchor();
  const pleaseWait = useTranslate({ id: 'reload_loader' });
  const myProfile = useTranslate({ id: 'my_profile' });
  // The anchor doubles as the open state: a click sets it, closing clears it to null. The button's
  // class, its aria-expanded and the menu all follow from it.
  const isOpen = anchor !== null;
  // Fetches the menu's code ahead of the first click, but after the first list, so the two don't
  // compete.
  usePreloadAfterFirstList(DropDownMenu);

  // A user who is already known is shown even if there is an error too. An error without a user
  // leaves the place empty, and with neither the placeholder icon stands in. The hooks above must
  // run in each of these cases.
  if (!user) return error ? null : <AvatarPlaceholder icon={faUserCircle} />;
  return (
    <ShowHideWrapper id="header-profile-icon">
      <ProfileButton
        type="button"
        className={isOpen ? 'selected' : undefined}
        aria-label={user.displayName || myProfile}
        aria-haspopup="menu"
        aria-expanded={isOpen}
        onClick={open}
      >
        <UserAvatar user={user} size={AVATAR_SIZE} />
        <Caret aria-hidden>▼</Caret>
      </ProfileButton>
      <Suspense>
        {isOpen && <DropDownMenu items={items} anchorEl={anchor} open onClose={close} />}
      </Suspense>
      {reloading && <SavingToast message={pleaseWait} />}
    </ShowHideWrapper>
  );
}

const AvatarPlaceholder = styled(Icon)`
  font-size: 1.5rem;
`;

const ProfileButton = styled.button`
  display: flex;
  align-items: center;
  gap: 0.25rem;
  padding: 0 0.375rem;
  height: 2.5rem;
  border: 0;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.primary};
  color: ${({ theme }) => theme.color.primaryText};
  font: inherit;
  cursor: pointer;

  &:focus-visible {
    outline: 2px solid currentColor;
    outline-offset: -2px;
  }
  &.selected,
  &:hover {
    background: ${({ theme }) => lighten(theme.color.primary, HOVER_SHIFT)};
  }
`;

/**
 * Turns to point up while the menu is open. It depends on being a direct child of the element with
 * the selected class; hovering lightens the button but doesn't turn it.
 */
const Caret = styled.span`
  font-size: 0.625rem;
  transition: transform 0.1s;

  .selected > & {
    transform: rotate(180deg);
  }
`;
