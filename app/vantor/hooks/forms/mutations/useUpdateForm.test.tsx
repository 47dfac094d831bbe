import { act, waitFor } from '@testing-library/react';
import { renderHookAs } from 'app/testing/renderAs';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { expect, test } from 'vitest';
import { useUpdateForm } from './useUpdateForm';

test('a room has the pages of its forms’ new types', async () => {
  const { result } = await renderHookAs('tomasz', () => {
    const { data: room } = useRoom({ roomId: 1 });
    const formId = room.folders?.[0]?.form.id ?? 0;
    return { room, ...useUpdateForm({ formId }) };
  });
  const pages = () => JSON.stringify(result.current.room.typeSpecificProps);
  await waitFor(() => expect(pages()).toContain('analytics'));
  expect(pages()).not.toContain('page=policy');
  await act(() => result.current.updateForm({ type: 'policy' }));
  await waitFor(() => expect(pages()).toContain('page=policy'));
});
