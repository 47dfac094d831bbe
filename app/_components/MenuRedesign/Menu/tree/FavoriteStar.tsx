import { faStar as faStarOutline } from '@fortawesome/free-regular-svg-icons';
import { faStar } from '@fortawesome/free-solid-svg-icons';
import { StyledRowButton } from 'app/_components/MenuRedesign/Shared/rows';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { isSecondClick } from 'app/_helpers/isSecondClick';
import { useTranslate } from 'app/_translate';
import { useDrawerContext } from 'app/navigation/DrawerContext/DrawerContext';
import { MenuSection } from 'app/vantor/hooks/menu/MyMenu';
import { useAddLinkToFavorites } from 'app/vantor/hooks/menu/mutations/useAddLinkToFavorites';
import { useRemoveLinkFromFavorites } from 'app/vantor/hooks/menu/mutations/useRemoveLinkFromFavorites';
import { Glyph } from 'lib/components/Glyph';
import type { MouseEvent } from 'react';
import { useMenuContext } from '../Context/MenuContext';

interface FavoriteStarProps {
  id: string;
  name: string;
  parent?: string;
  isActive: boolean;
}

/** Adds a link to the member's favourites, or removes it. */
export function FavoriteStar({ id, name, parent, isActive }: FavoriteStarProps) {
  const { itemsInFavorites } = useMenuContext();
  const isMobile = useDrawerContext()?.isMobile;
  const { enqueueSnackbar, closeSnackbar } = useSnackbar();
  const { addLink } = useAddLinkToFavorites({ id });
  const { removeLink } = useRemoveLinkFromFavorites({ id });

  const isFavorite = parent === MenuSection.favorites || itemsInFavorites.includes(id);
  const label = useTranslate({ id: isFavorite ? 'remove_from_favorites' : 'add_to_favorites' });
  const message = useTranslate({
    id: isFavorite ? 'name_removed_from_favorites' : 'name_added_to_favorites',
    extraProps: { name },
  });

  const toggle = (event: MouseEvent) => {
    event.stopPropagation();
    // The row around it is a link.
    event.preventDefault();
    if (isSecondClick()) return;
    const toast = enqueueSnackbar(message, {
      anchorOrigin: { vertical: 'top', horizontal: 'center' },
    });
    // A rejected change has already been rolled back and shows its own error.
    (isFavorite ? removeLink() : addLink()).catch(() => closeSnackbar(toast));
  };
  return (
    <StyledRowButton
      type="button"
      className={isMobile ? undefined : 'favoriteIcon'}
      tabIndex={isActive ? 0 : -1}
      title={label}
      onClick={toggle}
    >
      <Glyph icon={isFavorite ? faStar : faStarOutline} />
    </StyledRowButton>
  );
}
