import { fireEvent, screen, waitFor } from '@testing-library/react';
import { renderAs } from 'app/testing/renderAs';
import { expect, it, vi } from 'vitest';
import AuthServerModalBody from './AuthServerModalBody';

const unknown = { timeout: 30, nested: { password: 'p', list: [1] } };

it.each([
  ['ldap', { ldap_port: 636, dn_password: 'p', search_filter: ['b', 'a', 'b'] }],
  ['remote', { hash_type: ['md5', 'mysql'], hash: 'md5', shared_secret: 's' }],
  ['googleoauth2', { client_secret_json: { web: { client_secret: 's' } }, client_secret: 's' }],
  ['saml20sp', { idp: { singleSignOnService: { url: 'https://a.example', binding: 'post' } } }],
  ['cas', { ticket: { private_key: 'k' } }],
])('a server of the kind "%s" is saved as it was, secrets included', async (type, settings) => {
  const typeSpecificProps = { ...settings, ...unknown };
  const record = { id: 3, name: 'Old', userCount: 0, deleted: false, locked: false };
  const closeModal = vi.fn();
  const { control } = await renderAs(
    'appsupport',
    <AuthServerModalBody
      setting={{ ...record, type, typeSpecificProps }}
      closeModal={closeModal}
    />,
  );
  fireEvent.click(await screen.findByRole('button', { name: 'Save' }));
  await waitFor(() => expect(closeModal).toHaveBeenCalled());
  expect(control.calls('UpdateAuthServerSettings').at(-1)?.variables).toEqual({
    input: { authServerId: 3, name: 'Old', type, settings: typeSpecificProps },
  });
});
