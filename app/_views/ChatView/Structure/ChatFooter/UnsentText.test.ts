import { forgetAllWork, keepAlso } from 'app/_helpers/unsavedWork/keptWork';
import { expect, test } from 'vitest';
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

test('a chat opens whatever is stored for it', async () => {
  keepAlso('chat 7', { draft: 5, refused: [5, { html: 'Pears' }], edits: [5] });
  const unsent = new UnsentText(7);
  await unsent.recover(async () => []);
  expect([unsent.draft, unsent.edits.size]).toEqual(['Pears', 0]);
});
