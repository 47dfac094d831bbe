import { forgetAllWork, keepAlso } from 'app/_helpers/unsavedWork/keptWork';
import { expect, test, vi } from 'vitest';
import { UnsentText } from './UnsentText';

test('a tab in which nothing was written leaves what another one has kept', () => {
  const [idle, busy] = [new UnsentText(7), new UnsentText(7)];
  const kept = (draft: string) => {
    busy.close(draft);
    busy.keep();
    idle.keep();
    return new UnsentText(7).draft;
  };
  expect([kept('Apples'), kept('')]).toEqual(['Apples', '']);
});

test('two tabs keep what each has written', () => {
  const [one, other] = [new UnsentText(7), new UnsentText(7)];
  one.close('Apples');
  one.keep();
  other.close('Pears');
  other.keep();
  // As before a reload.
  one.keep();
  expect(new UnsentText(7).draft).toBe('Apples');
  one.close('');
  one.keep();
  expect(new UnsentText(7).draft).toBe('Pears');
  // The member signs out in one, having agreed to lose what was kept by then.
  forgetAllWork();
  one.close('Plums');
  for (const tab of [other, one]) tab.keep(true);
  expect(new UnsentText(7).draft).toBe('Plums');
});

test('messages that several tabs have left undelivered come back in their order, each once', async () => {
  vi.useFakeTimers();
  const tabs = [new UnsentText(7), new UnsentText(7)];
  for (const text of ['Apples', 'Pears', 'Plums', 'Figs']) {
    const [tab] = tabs.reverse();
    vi.advanceTimersByTime(1);
    tab?.send(text);
    tab?.keep();
  }
  const next = new UnsentText(7);
  await next.recover(async (_, [, pears]) => (pears ? [pears] : []));
  expect([next.draft, ...next.getReturned().map(({ html }) => html)]).toEqual([
    'Apples',
    'Plums',
    'Figs',
  ]);
  next.keep();
  for (const tab of tabs) tab.keep();
  const later = new UnsentText(7);
  await later.recover(async () => []);
  expect(later.getReturned()).toHaveLength(2);
});

test('a draft that a reload interrupted follows the messages written before it', async () => {
  const last = new UnsentText(7);
  const { uuid } = last.send('Apples');
  last.close('Pears');
  last.keep();
  const recoverWithout = async (delivered: { uuid: string }[]) => {
    const next = new UnsentText(7);
    await next.recover(async () => delivered);
    return [next.draft, ...next.getReturned().map(({ html }) => html)];
  };
  expect(await recoverWithout([])).toEqual(['Apples', 'Pears']);
  expect(await recoverWithout([{ uuid }])).toEqual(['Pears']);
});

test('a chat opens whatever is stored for it', async () => {
  keepAlso('chat 7', { draft: 5, refused: [5, { html: 'Pears' }], edits: [5] });
  const unsent = new UnsentText(7);
  await unsent.recover(async () => []);
  expect([unsent.draft, unsent.edits.size]).toEqual(['Pears', 0]);
});
