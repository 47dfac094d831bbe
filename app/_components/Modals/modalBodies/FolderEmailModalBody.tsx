/*
 * Shows a folder's address with a way to copy it, in one of two layouts. An ordinary folder gets
 * the address and a button that opens a mail to it. A help desk gets a form whose public address
 * is held as an edited record, so that it can be compared with the stored value, refreshed from
 * the server and saved. The dialog closes after a successful save.
 */
import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import { Input } from 'app/_components/FormElements/Input';
import { PreFormattedWithCopy } from 'app/_components/FormElements/PreFormattedWithCopy';
import { Translate, useTranslate } from 'app/_translate';
import { openOutside } from 'lib/openOutside';
import { styled, T6 } from 'lib/styling';
import { Button } from 'lib/ui';
import type { FormEvent } from 'react';

interface FolderEmailProps {
  /** The type of the folder's form. */
  type?: string | null;
  /** The folder's own address. */
  email: string;
  /** A help desk's public address. */
  defaultInboundEmail?: string;
  /** Resolves to a help desk's public address as the server has it now. */
  getLatest: () => Promise<string | undefined>;
  /** Stores a help desk's public address. */
  confirmAction: (inboundEmail: string) => Promise<unknown>;
  closeModal: () => void;
}

/** Shows the address that posts to a folder; for a help desk, also asks for its public address. */
export default function FolderEmailModalBody({
  type,
  email,
  defaultInboundEmail = '',
  ...actions
}: FolderEmailProps) {
  // A missing or null type counts as an ordinary folder, which ignores the remaining props.
  return type === 'help_desk' ? (
    <HelpDeskEmail {...{ email, defaultInboundEmail, ...actions }} />
  ) : (
    <EmailInBody email={email} />
  );
}

/**
 * The column is a form by default; here there is nothing to submit, so it is rendered as a div.
 */
const EmailInBody = ({ email }: { email: string }) => (
  <Column as="div">
    <AddressBox email={email} />
    <Button
      center
      text={<Translate id="email" />}
      onClick={() => openOutside(`mailto:${encodeURIComponent(email)}`)}
    />
  </Column>
);

type HelpDeskEmailProps = Required<Omit<FolderEmailProps, 'type'>>;

function HelpDeskEmail(props: HelpDeskEmailProps) {
  const { email, defaultInboundEmail, getLatest, confirmAction, closeModal } = props;
  const { fields, edit, isEdited, save } = useEditedRecord(
    { address: defaultInboundEmail },
    {
      name: `address for ${email}`,
      // An undefined address is passed on as undefined, not wrapped in an object, which would look
      // like a record whose address is missing. An empty string is a real value and does get
      // wrapped.
      refresh: async () => {
        const address = await getLatest();
        return address === undefined ? undefined : { address };
      },
    },
  );
  const submit = async (event: FormEvent) => {
    // Without this the browser would submit the form itself and reload the page.
    event.preventDefault();
    // Repeats the condition for showing the submit button, because Enter in the field can submit
    // the form while that button is hidden.
    if (!isEdited || !fields.address) return;
    // Sends the address that the record hands over when saving, not the one from this render. If
    // the save doesn't succeed, the dialog stays open with what was typed.
    if (await save((_changes, { address }) => confirmAction(address))) closeModal();
  };
  return (
    <Column onSubmit={submit}>
      <Input
        label={<Translate id="email_address" />}
        value={fields.address}
        onChange={({ target }) => edit({ address: target.value })}
      />
      <Rule />
      <Text>
        <Translate id="forwarding_address_blurb_first" />
      </Text>
      <AddressBox email={email} />
      <Text>
        <Translate id="forwarding_address_blurb_second" />
      </Text>
      {isEdited && fields.address && <Button center text={<Translate id="submit" />} />}
    </Column>
  );
}

const AddressBox = ({ email }: { email: string }) => (
  <Address text={email} copiedMessage={useTranslate({ id: 'copied_to_clipboard' })} />
);

const Column = styled.form`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
`;

/**
 * An address is one long word, so it may break at any character instead of overflowing the narrow
 * box.
 */
const Address = styled(PreFormattedWithCopy)`
  align-self: center;
  width: 100%;
  max-width: 18.75rem;

  pre {
    font-weight: bold;
    white-space: pre-wrap;
    overflow-wrap: anywhere;
  }
`;

const Rule = styled.hr`
  width: 100%;
  margin: 0.5rem 0;
  border: 0;
  border-top: 1px solid ${({ theme }) => theme.color.neutral[200]};
`;

const Text = styled(T6.withComponent('p'))`
  margin: 0;
  color: ${({ theme }) => theme.color.neutral[600]};
`;
