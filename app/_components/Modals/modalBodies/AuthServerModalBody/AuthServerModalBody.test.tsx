import { fireEvent, screen, waitFor } from '@testing-library/react';
import { signInAs } from 'app/testing/renderAs';
import { CREATE_AUTH_SERVER } from 'app/vantor/gql/src/settings/mutation/crateAuthServer';
import { withParsedSettings } from 'app/vantor/hooks/settings/query/ExternalSync';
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
  const expected = { ...settings, ...unknown };
  const closeModal = vi.fn();
  const { control, client, render } = await signInAs('appsupport');
  const input = { type, name: 'Old', settings: expected };
  const { data } = await client.mutate({ mutation: CREATE_AUTH_SERVER, variables: { input } });
  const created = data?.createAuthServer.authSettings.at(-1);
  const setting = created && withParsedSettings(created);
  render(<AuthServerModalBody setting={setting} closeModal={closeModal} />);
  fireEvent.click(await screen.findByRole('button', { name: 'Save' }));
  await waitFor(() => expect(closeModal).toHaveBeenCalled());
  expect(control.calls('UpdateAuthServerSettings').at(-1)?.variables).toMatchObject({
    input: { ...input, authServerId: created?.id },
  });
});
