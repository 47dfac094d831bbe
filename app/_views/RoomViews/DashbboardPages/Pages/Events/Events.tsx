import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { DashboardPageType } from 'app/_components/SharedDashboardComponents/DashboardPageType';
import { lazy } from 'app/_helpers/lazy';
import { Translate, useTranslate } from 'app/_translate';
import { useRoomPostListContext } from 'app/_views/ListViews/RoomPostListContext/RoomPostListContext';
import { openExternalLink } from 'app/native/openExternalLink';
import { serverOrigin } from 'app/native/serverOrigin';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { getMobileSystem, isMobileDevice } from 'lib/device';
import { styled } from 'lib/styling';
import { Button, useAppSettings } from 'lib/ui';
import { Suspense } from 'react';
import { Base } from '../Base';

const CalendarView = lazy(() => import('app/_views/CalendarView/CalendarView'));

/** The room's calendar, and its feed for other calendar apps. */
export default function Events() {
  const { roomId, roomName, roomBanner } = useRoomPostListContext();
  const { domain_name } = useAppSettings();
  const { openModal } = useModal();
  const label = useTranslate({ id: 'calendar' });
  const feedPath = `/loops/${roomId}/calendars.ics`;
  const icsUrl = serverOrigin(domain_name) + feedPath;
  const isDesktop = !isMobileDevice();
  return (
    <Base type={DashboardPageType.events} label={label} bannerIcon={roomBanner} variant="large">
      <title>{label}</title>
      <Suspense>
        <Buttons>
          {(isDesktop || getMobileSystem() === 'ios') && (
            <>
              <FeedButton
                text={<Translate id="download_ics" />}
                onClick={() => openExternalLink(icsUrl)}
              />
              <FeedButton
                text={<Translate id={isDesktop ? 'outlook_apple_calendar' : 'calendar'} />}
                onClick={() => openExternalLink(`webcal://${domain_name}${feedPath}`)}
              />
            </>
          )}
          <FeedButton
            text={<Translate id="google_calendar" />}
            onClick={() => openModal(ModalType.linkClipboard, {}, { icsUrl, roomName })}
          />
        </Buttons>
        <CalendarView roomId={parseId(roomId)} />
      </Suspense>
    </Base>
  );
}

const Buttons = styled.div`
  display: flex;
  flex-wrap: wrap;
  justify-content: space-evenly;
  gap: 0.5rem;
  padding: 0.5rem 0.5rem 0;
`;

const FeedButton = styled(Button)`
  flex: 1 1 auto;
  justify-content: center;
  width: auto;
  padding: 0 0.75rem;
`;
