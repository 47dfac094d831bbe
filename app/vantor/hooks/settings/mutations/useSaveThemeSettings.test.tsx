import { act } from '@testing-library/react';
import { renderHookAs } from 'app/testing/renderAs';
import { GET_AUDIT_LOG_ENTRIES } from 'app/vantor/gql/src/auditLog/query/getAuditLogEntries';
import { fetchSettings } from 'lib/settings/settingsDocument';
import { buildThemeFromSettings, defaultNeutralPalette } from 'lib/theme/theme';
import { expect, it, test, vi } from 'vitest';
import { type ThemeSettingsInput, themeForm, useSaveThemeSettings } from './useSaveThemeSettings';

const primaryColor = { hex: '112233' };

it.each<[string, ThemeSettingsInput]>([
  ['Primary color', { primaryColor: '##112233', secondaryColor: '' }],
  ['Secondary color', { primaryColor, secondaryColor: { hex: '1122' } }],
  ['Error color', { primaryColor, errorColor: { hex: '112233', error: 'Typed "#11223"' } }],
  ['Neutral Palette', { neutralPalette: { 50: '#fff', 100: 'white' }, sidebarPalette: { a: '' } }],
  ['Sidebar Palette', { primaryColor, sidebarPalette: { iconColor: '#gggggg' } }],
])('refuses an invalid %s', (name, input) => expect(() => themeForm(input)).toThrow(name));

it('sends six digits, and leaves out what is not given', () => {
  const entries = (input: ThemeSettingsInput) => Object.fromEntries(themeForm(input));
  const neutralPalette = { 50: 'FFF', 100: '#abc', 200: { hex: '123456' } };
  const { theme_settings, ...others } = entries({ primaryColor: { hex: 'a1B' }, neutralPalette });
  expect(others).toEqual({ theme_color: 'aa11BB' });
  expect(JSON.parse(String(theme_settings))).toEqual({
    color: {
      primary: '#aa11BB',
      secondary: '',
      errorColor: '',
      neutral: { 50: '#FFFFFF', 100: '#aabbcc', 200: '#123456' },
      sidebarCustom: null,
    },
  });
  const appIconFile = new File(['x'], 'icon.png');
  expect(Object.keys(entries({ appIconFile }))).toEqual(['app_icon']);
});

test('a later success clears the error, can be loaded by every client, and is logged', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { client, control, result } = await renderHookAs('ada', () => useSaveThemeSettings());
  const save = (input: ThemeSettingsInput) =>
    act(() =>
      result.current.saveThemeSettings({ neutralPalette: defaultNeutralPalette, ...input }),
    );

  control.fail('POST /spinup.json', { status: 422 });
  expect(await save({ primaryColor })).toBeUndefined();
  expect(result.current).toMatchObject({ error: true, loading: false });
  expect(await save({ primaryColor: { hex: 'zz' } })).toMatch(/^Primary color/);
  expect(await save({ primaryColor: { hex: 'abc' } })).toBe('success');
  expect(result.current).toMatchObject({ error: false, loading: false });

  const settings = await fetchSettings();
  if (settings.status === 'rejected') throw settings.reason;
  expect(buildThemeFromSettings(settings.value).color.primary).toBe('#aabbcc');
  const log = { query: GET_AUDIT_LOG_ENTRIES, variables: { input: { take: 1 } } };
  const [entry] = (await client.query(log)).data?.getAuditLogEntries.auditLogEntries ?? [];
  expect(entry).toMatchObject({ action: 'saveThemeSettings', object: 'settings' });
});
