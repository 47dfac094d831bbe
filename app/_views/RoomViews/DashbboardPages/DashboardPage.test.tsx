import { screen } from '@testing-library/react';
import { lazy } from 'app/_helpers/lazy';
import {
  RoomPostListContext,
  useRoomPostListContext,
} from 'app/_views/ListViews/RoomPostListContext/RoomPostListContext';
import { renderAs } from 'app/testing/renderAs';
import { expect, onTestFinished, test, vi } from 'vitest';
import { DashboardPage } from './DashboardPage';
import { dashboardPageMap } from './dashboardPageMap';

function RoomOnPage({ page }: { page: string }) {
  const room = { ...useRoomPostListContext(), renderComponent: true, dashboardPage: page };
  return (
    <RoomPostListContext value={room}>
      <main>
        <DashboardPage />
      </main>
    </RoomPostListContext>
  );
}

test('a crashed page blocks no other page, and an unknown key shows nothing', async () => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  const load = async () => ({
    default: () => {
      throw new Error('Broken');
    },
  });
  dashboardPageMap.set('broken', lazy(load));
  onTestFinished(() => {
    logged.mockRestore();
    dashboardPageMap.delete('broken');
  });
  const { rerender } = await renderAs('jun', <RoomOnPage page="broken" />);
  await screen.findByRole('button', { name: 'Try again' });

  rerender(<RoomOnPage page="details" />);
  await screen.findByRole('heading', { name: 'About this room' });

  rerender(<RoomOnPage page="appAnalytics" />);
  expect(screen.getByRole('main').childElementCount).toBe(0);
});
