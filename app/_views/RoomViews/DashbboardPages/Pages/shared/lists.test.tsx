import { act, fireEvent, screen } from '@testing-library/react';
import { renderThemed } from 'app/testing/renderThemed';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { ShowMoreList } from './ShowMoreList';
import { StaticList } from './StaticList';

const twelve = () => Array.from({ length: 12 }, (_, index) => index);

function Numbers({ onLoadMore }: { onLoadMore?: () => unknown }) {
  const [data, setData] = useState(twelve);
  return (
    <>
      <input type="checkbox" onChange={() => setData(twelve)} />
      <ShowMoreList data={data} onLoadMore={onLoadMore}>
        {({ items }) => <output>{items.length}</output>}
      </ShowMoreList>
    </>
  );
}

const shown = () => Number(screen.getByRole('status').textContent);
const click = (element: HTMLElement) => act(async () => void fireEvent.click(element));

test('ShowMoreList grows by a chunk per click and starts over with new data', async () => {
  renderThemed(<Numbers />);
  for (const count of [5, 10]) {
    expect(shown()).toBe(count);
    await click(screen.getByRole('button'));
  }
  expect(shown()).toBe(12);
  expect(screen.queryByRole('button')).toBeNull();

  await click(screen.getByRole('checkbox'));
  expect(shown()).toBe(5);
});

test('ShowMoreList waits for onLoadMore', async () => {
  let finish = () => {};
  const loading = new Promise<void>((resolve) => {
    finish = resolve;
  });
  renderThemed(<Numbers onLoadMore={() => loading} />);
  await click(screen.getByRole('button'));
  expect(shown()).toBe(5);
  finish();
  await screen.findByText('10');
});

test.each([
  ['open', 1],
  ['closed', 0],
  ['assigned', 0],
] as const)('a click on a row of an "%s" StaticList is reported %i times', async (type, calls) => {
  const option = { id: 1, label: 'Ada', count: 3, href: '/search' };
  const onClick = vi.fn();
  renderThemed(<StaticList type={type} options={[option]} onClick={onClick} />);
  await click(screen.getByText('Ada'));
  expect(onClick.mock.calls).toEqual(Array(calls).fill([option]));
});
