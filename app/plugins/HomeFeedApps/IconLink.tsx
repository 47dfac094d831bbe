import { faLock, faLockOpen, faTimes } from '@fortawesome/free-solid-svg-icons';
import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import { useAdjustedSvgIcon } from 'app/_components/Icon/useAdjustedSvgIcon';
import type { SortableRefs } from 'app/_components/Sortable/Sortable';
import { useTranslation } from 'app/_translate/TranslationContext';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { neutral, white } from 'lib/theme/themed';
import type { ResolvedLink } from './appLinkEntries';
import { TileName, tileLayout } from './tile';

interface IconLinkProps
  extends Pick<ResolvedLink, 'iconUrl' | 'svgIcon' | 'value' | 'locked' | 'adminLocked'>,
    Pick<SortableRefs, 'ref'> {
  onRemove: () => void;
  showAdminLockToggle?: boolean;
  onToggleAdminLock?: () => void;
}

/** A draggable tile for a menu link, with a remove button unless it is locked. */
export function IconLink({
  iconUrl,
  svgIcon,
  value,
  locked,
  adminLocked = true,
  showAdminLockToggle,
  onRemove,
  onToggleAdminLock,
  ref,
}: IconLinkProps) {
  const { translate } = useTranslation();
  const icon = useAdjustedSvgIcon({ svgIcon });
  const lockLabel = translate('app_link_locked');
  return (
    <Tile ref={ref} role="group" aria-label={value}>
      <IconImageSvgPreview src={iconUrl} svgIcon={icon} size={152} />
      <TileName title={value}>{value}</TileName>
      {locked ? (
        <Badge className="badge" role="img" title={lockLabel}>
          <Glyph icon={faLock} />
        </Badge>
      ) : (
        <RemoveButton
          className="badge"
          type="button"
          title={translate('app_link_remove', { name: value })}
          onClick={onRemove}
        >
          <Glyph icon={faTimes} />
        </RemoveButton>
      )}
      {showAdminLockToggle && (
        <LockButton
          className="badge"
          type="button"
          title={translate('app_link_lock', { name: value })}
          aria-pressed={adminLocked}
          onClick={onToggleAdminLock}
        >
          <Glyph icon={adminLocked ? faLock : faLockOpen} />
        </LockButton>
      )}
    </Tile>
  );
}

const Tile = styled.div`
  ${tileLayout}
  color: ${neutral(600)};
  cursor: grab;
  user-select: none;

  /* Touch screens have no hover, so they always show the badge. */
  @media (hover: hover) {
    &:hover {
      background: ${neutral(100)};
    }
    &:not(:hover, :focus-within) .badge {
      opacity: 0;
    }
  }
`;

const Badge = styled.span`
  position: absolute;
  top: 0.25rem;
  right: 0.25rem;
  display: grid;
  place-items: center;
  width: 1.5rem;
  height: 1.5rem;
  padding: 0;
  border: 0;
  border-radius: 50%;
  background: ${neutral(600)};
  color: ${white};
  font-size: 0.75rem;
  cursor: default;
  transition: opacity 0.25s;
`;

const RemoveButton = styled(Badge.withComponent('button'))`
  cursor: pointer;
`;

const LockButton = styled(RemoveButton)`
  top: 2rem;
`;
