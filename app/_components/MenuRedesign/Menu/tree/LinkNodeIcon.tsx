import type { SvgIcon } from 'app/_components/Icon/svgIcon';
import { StyledIcon } from 'app/_components/MenuRedesign/Shared/rows';
import { SidebarImageSvgIcon } from 'app/_components/MenuRedesign/Shared/SidebarImageSvgIcon';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { useTranslate } from 'app/_translate';
import { useUnreadNotificationCounts } from 'app/vantor/hooks/notifications/UnreadNotificationsContext/NotificationsContext';
import { styled, TBadge } from 'lib/styling';
import { OnlineStatusIndicator } from './OnlineStatusIndicator';

interface LinkNodeIconProps {
  id: string;
  /** DOM id, so that the row's accessible name can include the unread count and online status. */
  iconId: string;
  isExpanded: boolean;
  svgIcon?: SvgIcon | null;
  iconUrl: string;
  formType: string;
}

/** A link's icon, with its unread count and, for a one-to-one chat, the online status. */
export function LinkNodeIcon({
  id,
  iconId,
  isExpanded,
  svgIcon,
  iconUrl,
  formType,
}: LinkNodeIconProps) {
  const { unreadCount } = useUnreadNotificationCounts(id);
  return (
    <StyledIcon id={iconId}>
      <SidebarImageSvgIcon svgIcon={svgIcon} imgSrc={iconUrl} isExpanded={isExpanded} />
      {formType === 'chat' && <OnlineStatusIndicator id={id} formType={formType} />}
      {unreadCount !== 0 && (
        <BubbleAnchor>
          <ShowHideWrapper id="unread-post-bubble">
            <UnreadBubble unreadCount={unreadCount} />
          </ShowHideWrapper>
        </BubbleAnchor>
      )}
    </StyledIcon>
  );
}

function UnreadBubble({ unreadCount }: { unreadCount: number | string }) {
  const label = useTranslate({ id: 'unread_count', extraProps: { count: unreadCount } });
  return (
    <Bubble role="img" aria-label={label}>
      {unreadCount}
    </Bubble>
  );
}

const BubbleAnchor = styled.span`
  position: absolute;
  top: 0.125rem;
  left: 0.875rem;
`;

const Bubble = styled(TBadge)`
  display: flex;
  align-items: center;
  justify-content: center;
  box-sizing: border-box;
  min-width: 1.125rem;
  height: 1.125rem;
  padding: 0 0.25rem;
  border-radius: 0.5625rem;
  background: ${({ theme }) => theme.color.primary};
  color: ${({ theme }) => theme.color.primaryText};
  font-size: 0.6875rem;
`;
