import { serverPhraseId, Translate, useTranslate } from '.';

export function usePhraseIds(label: string) {
  useTranslate({ id: 'close' });
  useTranslate({ id: serverPhraseId(label) });
  // @ts-expect-error: no such phrase
  Translate({ id: 'clsoe' });
  // @ts-expect-error: an arbitrary string
  useTranslate({ id: label });
}
