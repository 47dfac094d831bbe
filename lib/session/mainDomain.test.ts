/*
 * Checks how a server name becomes a base URL: normalised when stored, rewritten for a test branch
 * when read, and derived from the page or the package id when none is stored.
 */
import { expect, test } from 'vitest';
import { installFakeBridge } from '../../e2e/fakeBridge';
import { clearMainDomain, getMainDomain, setMainDomain } from './mainDomain';

// A host with exactly one hyphen loses the part before it: main-acme.example becomes
// new-acme.example, but a-b-c.example splits into three parts and stays whole.
test.each([
  ['acme.example', '', 'https://acme.example'],
  ['http://acme.example:81/', '', 'http://acme.example:81'],
  ['https://acme.example/path', 'new', 'https://new-acme.example'],
  ['https://main-acme.example:81', 'new', 'https://new-acme.example:81'],
  ['https://a-b-c.example', 'new', 'https://new-a-b-c.example'],
  ['http://localhost:8080', 'new', 'http://localhost:8080'],
])('a stored server %s on branch "%s" is %s', (server, branch, expected) => {
  localStorage.setItem('testing_branch', branch);
  setMainDomain(server);
  expect(getMainDomain()).toBe(expected);
});

test("a browser defaults to the page's origin and stores it", () => {
  expect(getMainDomain()).toBe(window.location.origin);
  expect(localStorage.getItem('main_domain')).toBe(window.location.origin);
  clearMainDomain();
  expect(localStorage.getItem('main_domain')).toBe(window.location.origin);
});

test.each([
  ['com.brivell.connect', ''],
  ['example.acme.people', 'https://people.acme.example'],
])('a phone build %s without a chosen server uses "%s"', (packageName, expected) => {
  installFakeBridge({ packageName });
  expect(getMainDomain()).toBe(expected);
  setMainDomain('chosen.example');
  clearMainDomain();
  // Clearing forgets the choice only in the generic build, where the result is empty again; the
  // branded build keeps it.
  expect(getMainDomain()).toBe(expected && 'https://chosen.example');
});
