import { faPencil, faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import { MessageHTMLContent } from 'app/_components/MessageHTMLContent/MessageHTMLContent';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { Action } from 'app/_components/Modals/modalBodies/actions';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useRestoreFocus } from 'app/_helpers/hooks/useRestoreFocus';
import { FormScope } from 'app/_helpers/unsavedWork/places';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useDeleteBadge } from 'app/vantor/hooks/badges/mutations/useDeleteBadge';
import type { Badge } from 'app/vantor/hooks/badges/query/useAllBadges';
import { styled, T4, T6 } from 'lib/styling';
import { white } from 'lib/theme/themed';
import { Button } from 'lib/ui';
import { type Ref, useState } from 'react';
import { BadgeAddEditMode, hasRule } from './BadgeAddEditMode';

interface BadgeCardProps {
  badge: Badge;
  onEditing: (badge: Badge, isEditing: boolean) => void;
}

/** A badge, which is edited in place. */
export function BadgeCard({ badge, onEditing }: BadgeCardProps) {
  const [isEditing, setIsEditing] = useState(false);
  const setEditing = (isOpen: boolean) => {
    setIsEditing(isOpen);
    onEditing(badge, isOpen);
  };
  const controls = useRestoreFocus(isEditing);
  return (
    <Card aria-label={badge.name}>
      {isEditing ? (
        <div ref={controls}>
          <FormScope>
            <BadgeAddEditMode badge={badge} onCancel={() => setEditing(false)} />
          </FormScope>
        </div>
      ) : (
        <BadgeViewMode badge={badge} controls={controls} onEdit={() => setEditing(true)} />
      )}
    </Card>
  );
}

interface BadgeViewModeProps {
  badge: Badge;
  /** The buttons that change the badge. */
  controls: Ref<HTMLDivElement>;
  onEdit: () => void;
}

function BadgeViewMode({ badge, controls, onEdit }: BadgeViewModeProps) {
  const { translate } = useTranslation();
  const { id, name, description, iconUrl, svgIcon, meta } = badge;
  return (
    <>
      <Summary>
        <IconImageSvgPreview src={iconUrl} svgIcon={svgIcon} size={256} />
        <Texts>
          <T4 as="h2">{name}</T4>
          {description && <MessageHTMLContent textContent={description} />}
          {meta?.profileHighlight && meta.profileHighlightColor && (
            <Highlight>
              <Swatch style={{ backgroundColor: meta.profileHighlightColor }} />
              <T6>{translate('badge_highlight_color')}</T6>
            </Highlight>
          )}
        </Texts>
      </Summary>
      <Footer>
        <div style={{ flex: 1 }}>
          <Holders badge={badge} />
        </div>
        <Controls ref={controls}>
          <Button
            secondary
            center
            width="2.5rem"
            rightIcon={faPencil}
            title={translate('edit_badge', { name })}
            onClick={onEdit}
          />
          <DeleteBadgeButton badgeId={id} title={translate('delete_badge_named', { name })} />
        </Controls>
      </Footer>
    </>
  );
}

/** Leads to the members of a badge that is awarded by hand, or tells who has the badge. */
function Holders({ badge: { id, associationType, meta } }: { badge: Badge }) {
  const { openModal } = useModal();
  if (associationType === 'manual') {
    return (
      <Action
        text={<Translate id="view_members" />}
        onClick={() => openModal(ModalType.badgeMembers, {}, { badgeId: id })}
      />
    );
  }
  if (!hasRule(meta)) {
    return (
      <T6>
        <Translate id="badge_for_nobody" />
      </T6>
    );
  }
  return (
    <T6 as="p" style={{ margin: 0 }}>
      <Translate id="attribute_type_members_message" />
      <br />
      {meta?.attributeName} = "{meta?.attributeValue}"
    </T6>
  );
}

function DeleteBadgeButton({ badgeId, title }: { badgeId: number; title: string }) {
  const { openModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  const { deletedBadge } = useDeleteBadge({ badgeId });
  const confirmAction = async () => {
    const { data } = await deletedBadge();
    if (data?.deleteBadge) enqueueSnackbar(<Translate id="badge_deleted" />);
  };
  const ask = () =>
    openModal(
      ModalType.confirmAction,
      {},
      {
        message: <Translate id="badge_delete_warning" />,
        confirmButtonText: <Translate id="delete_badge" />,
        confirmAction,
      },
    );
  return (
    <Button tertiary center width="2.5rem" rightIcon={faTrashCan} title={title} onClick={ask} />
  );
}

const Card = styled.section`
  margin-bottom: 1rem;
  padding: 1rem;
  border-radius: 0.375rem;
  background: ${white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const Summary = styled.div`
  display: flex;
  gap: 1.5rem;
  @media ${({ theme }) => theme.mediaBreakpoints.mobile} {
    flex-direction: column;
    align-items: center;
  }
`;

const Texts = styled.div`
  flex: 1;
  align-self: stretch;
  min-width: 0;
  overflow-wrap: anywhere;
  > h2 {
    margin: 0 0 0.5rem;
  }
`;

const Highlight = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  margin-top: 0.5rem;
`;

const Swatch = styled.div`
  forced-color-adjust: none;
  width: 2rem;
  height: 2rem;
  border-radius: 0.375rem;
`;

const Footer = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  margin-top: 1rem;
`;

const Controls = styled.div`
  display: flex;
  gap: 0.5rem;
`;
