import { faEnvelope } from '@fortawesome/free-solid-svg-icons';
import { useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import { Button, useAppSettings } from 'lib/ui';
import { usePostContextState } from '../../PostContext/PostContext';
import { useOpenComposer } from '../../useOpenComposer';
import type { FieldProps } from '../FieldProps';
import { toContact } from './ContactValue';
import { replyTo } from './replyTo';

/** A button that opens the composer, addressed to the post's contact. */
export function ContactViewMode({ savedValue }: Pick<FieldProps, 'savedValue'>) {
  const { saved } = usePostContextState();
  const { domain_name: domainName } = useAppSettings();
  const openComposer = useOpenComposer();
  const defaultLabel = useTranslate({ id: 'contact_button_default' });
  const contact = toContact(savedValue);
  const id = contact.id;
  if (!id) return null;

  const write = () => {
    const reply = replyTo({ contact: { ...contact, id }, post: saved, domainName });
    openComposer(reply.type, reply.preFilledPost);
  };
  return (
    <Contact
      secondary
      width="auto"
      rightIcon={faEnvelope}
      text={contact.button_label || defaultLabel}
      onClick={write}
    />
  );
}

const Contact = styled(Button)`
  padding-left: 0.75rem;
`;
