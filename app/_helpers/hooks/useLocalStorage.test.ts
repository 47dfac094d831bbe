import { act, renderHook } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { LocalStorageKey, useLocalStorage } from './useLocalStorage';

beforeEach(() => localStorage.clear());

test('stores a preference as JSON', () => {
  const { result } = renderHook(() => useLocalStorage(LocalStorageKey.autoUpdate, 'true'));
  expect(result.current[0]).toBe('true');
  act(() => result.current[1]((value) => (value === 'true' ? 'false' : 'true')));
  expect(result.current[0]).toBe('false');
  expect(localStorage.getItem('autoUpdate')).toBe('"false"');
  localStorage.setItem('biometricsAuth', '"stored meanwhile"');
  expect(result.current[2](LocalStorageKey.biometricAuth)).toBe('stored meanwhile');
});

test('tolerates invalid JSON and failed writes', () => {
  const log = vi.spyOn(console, 'log').mockReturnValue();
  localStorage.setItem('sidebar-width', 'wide');
  const { result } = renderHook(() => useLocalStorage(LocalStorageKey.sidebarWidth, 320));
  expect(result.current[0]).toBe(320);
  vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new Error('full');
  });
  act(() => result.current[1](400));
  expect(result.current[0]).toBe(400);
  expect(log).toHaveBeenCalledTimes(2);
});
