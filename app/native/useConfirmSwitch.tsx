/*
 * Turns a confirmation dialog into a promise of a boolean, so that the code handling a launch URL
 * can wait for the member's answer. The dialog names the host of the server that the link belongs
 * to.
 */
import { Translate } from 'app/_translate';
import { toBaseUrl } from 'lib/session/mainDomain';
import { parseUrl } from 'lib/url';
import { useCallback } from 'react';
import { useModal } from '../_components/Modals/ModalContext';
import { ModalType } from '../_components/Modals/ModalType';

/** Prompts before a launch URL replaces the member's session: anybody can send such a link. */
export function useConfirmSwitch() {
  const { openModal } = useModal();
  return useCallback(
    (server: string) =>
      new Promise<boolean>((resolve) => {
        openModal(
          ModalType.confirmAction,
          {
            title: <Translate id="launch_switch_title" defaultText="Switch account?" />,
            permanent: true,
          },
          {
            message: (
              <Translate
                id="launch_switch_message"
                defaultText="The link that opened the app belongs to another account, on %{server}."
                extraProps={{ server: parseUrl(toBaseUrl(server))?.host }}
              />
            ),
            confirmButtonText: <Translate id="switch_user" />,
            // The promise settles only through these two actions, and stays pending until one of
            // them runs. Declining resolves to false instead of rejecting, so callers need no
            // error handling for it.
            confirmAction: () => resolve(true),
            cancelAction: () => resolve(false),
          },
        );
      }),
    [openModal],
  );
}
