import { forgetAllWork, keepAlso } from 'app/_helpers/unsavedWork/keptWork';
import { expect, test, vi } from 'vitest';
import { UnsentText } from './UnsentText';

/** A tab with the chat on screen. */
function openTab() {
  const unsent = new UnsentText(7);
  let text = unsent.draft;
  unsent.open({
    read: () => text,
    write: (html) => {
      text = html;
    },
  });
  return {
    unsent,
    read: () => text,
    /** As when the member goes to another tab, which hears of it. */
    write(html: string) {
      unsent.changed();
      text = html;
      unsent.keep();
    },
    async send() {
      const message = unsent.send(text);
      text = '';
      unsent.settle(message, true);
    },
    follow() {
      unsent.follow();
      return text;
    },
  };
}

const shownIn = (unsent: UnsentText) => [
  unsent.draft,
  ...unsent.getReturned().map(({ html }) => html),
];

test('a text that was sent goes from the tabs that have only read it', () => {
  const writer = openTab();
  writer.write('Half');
  const [reader, changer] = [openTab(), openTab()];
  changer.write('Half of it');
  expect(reader.follow()).toBe('Half of it');
  expect(writer.follow()).toBe('Half');
  writer.send();
  expect([reader, changer].map((tab) => tab.follow())).toEqual(['Half of it', 'Half of it']);
  changer.send();
  expect(reader.follow()).toBe('');
  for (const { unsent } of [reader, writer, changer]) unsent.keep();
  expect(openTab().read()).toBe('');
});

test('two tabs keep what each has written', () => {
  const [one, other] = [openTab(), openTab()];
  one.write('Apples');
  other.write('Pears');
  one.write('');
  expect(openTab().read()).toBe('Pears');
  one.write('Plums');
  // The member signs out in one, having agreed to lose what was kept by then.
  forgetAllWork();
  one.write('Figs');
  other.unsent.keep();
  expect(openTab().read()).toBe('Figs');
  one.write('');
  expect(openTab().read()).toBe('');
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
  expect(shownIn(next)).toEqual(['Apples', 'Plums', 'Figs']);
  next.keep();
  for (const tab of tabs) tab.keep();
  const later = new UnsentText(7);
  await later.recover(async () => []);
  expect(later.getReturned()).toHaveLength(2);
});

test('a draft that a reload interrupted follows the messages written before it', async () => {
  const last = openTab();
  const { uuid } = last.unsent.send('Apples');
  last.write('Pears');
  const recoverWithout = async (delivered: { uuid: string }[]) => {
    const next = new UnsentText(7);
    await next.recover(async () => delivered);
    return shownIn(next);
  };
  expect(await recoverWithout([])).toEqual(['Apples', 'Pears']);
  expect(await recoverWithout([{ uuid }])).toEqual(['Pears']);
});

test('a chat opens with what the last release has kept, and whatever else is stored', () => {
  keepAlso('chat 7', { draft: 5, edits: [5, null] });
  keepAlso('chat 7', { draft: 'Pears', edits: [{ messageId: 3, html: 'Figs', original: 'Fig' }] });
  keepAlso('chat 7', { draft: 'Plums', edits: [] });
  keepAlso('chat 7 messages', { html: 5, uuid: 'a' });
  keepAlso('chat 7 messages', null);
  const tab = openTab();
  expect([tab.read(), tab.unsent.edits.get(3)?.html]).toEqual(['Pears', 'Figs']);
  tab.write('');
  expect(openTab().read()).toBe('Plums');
});

test('a text that was sent elsewhere is gone for good, though its input is emptied late', () => {
  const writer = openTab();
  writer.write('Half');
  const reader = new UnsentText(7);
  reader.open({ read: () => 'Half', write: () => {} });
  writer.send();
  reader.follow();
  reader.follow();
  reader.keep();
  expect(openTab().read()).toBe('');
});

test('an edit that is taken back to an earlier wording is kept again', () => {
  const { unsent } = openTab();
  for (const html of ['Figs', 'Figs and', 'Figs']) {
    unsent.setEdit(3, { html, original: 'Fig' });
    unsent.keep();
  }
  expect(openTab().unsent.edits.get(3)?.html).toBe('Figs');
});

test('a refused edit opens again, unless its author has gone on with it', () => {
  const { unsent } = openTab();
  const edit = (html: string) => unsent.sendEdit(3, { html, original: 'Fig' });
  const [first, second] = [edit('Figs'), edit('Figs and plums')];
  unsent.settle(first, false);
  expect(unsent.edits.get(3)).toBeUndefined();
  unsent.keep();
  expect(openTab().unsent.edits.get(3)?.html).toBe('Figs and plums');
  unsent.settle(second, false);
  expect(unsent.edits.get(3)?.html).toBe('Figs and plums');
});
