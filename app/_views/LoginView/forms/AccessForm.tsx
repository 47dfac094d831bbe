/*
 * Collects a name, an email address and a message, and sends them as one request through
 * `useRequestAccess`. The message is read through the editor's handle, while the other two values
 * come from the form's field reader. A failed request is kept in the shared `unsent` state, which
 * fills the form in again on a later visit. Both outcomes lead to the sign-in route and a toast.
 */
import { CustomEditor } from 'app/_components/FormElements/PenwickEditor/CustomEditor';
import type { EditorHandle } from 'app/_components/FormElements/PenwickEditor/PenwickEditorProps';
import { ToastVariant } from 'app/_components/ToastNotifications/ToastBox';
import { history } from 'app/_helpers/history';
import { Translate, useTranslate } from 'app/_translate';
import { useRequestAccess } from 'app/vantor/hooks/session/mutations/useRequestAccess';
import { FullWidthBanner } from 'lib/components/FullWidthBanner';
import { useRef } from 'react';
import { Field, type FieldReader, Form, SubmitButton } from '../frame/Form';
import { FormAuthContainer } from '../frame/FormAuthContainer';
import { Link } from '../frame/Link';
import { useLongToast } from '../frame/useLongToast';
import { useLoginContext } from '../LoginContext';
import { loginRoutes } from '../loginRoutes';

/**
 * Kept outside the component so that the editor receives the same object on each render.
 */
const PLUGINS = { emojiEnabled: true, imageEnabled: false };

/** A visitor without an organisation writes to support. */
export default function AccessForm() {
  const { unsent, setUnsent } = useLoginContext();
  const { requestAccess, loading, error } = useRequestAccess();
  const editor = useRef<EditorHandle>(null);
  const placeholder = useTranslate({ id: 'how_can_we_help' });
  const thanks = useTranslate({ id: 'contact_you_shortly' });
  const showToast = useLongToast();

  async function submit(field: FieldReader) {
    // `??` lets an empty string from the editor count: a cleared message is sent as '' and does
    // not fall back to the earlier text.
    const message = editor.current?.flush() ?? unsent.message ?? '';
    const request = { name: field('name'), email: field('email'), message };
    const result = await requestAccess(request);
    // The context outlives this form, so a failed request has to be stored there before the route
    // changes. Success empties it, so that a request already sent does not fill the form again.
    setUnsent(result.success ? {} : request);
    void history.push(loginRoutes.login);
    if (result.success) showToast(thanks);
    else showToast(result.error.message, ToastVariant.error);
  }

  return (
    <FormAuthContainer>
      <Form onSubmit={submit}>
        <Field name="name" hint="name" autoComplete="name" defaultValue={unsent.name} />
        <Field
          type="email"
          name="email"
          hint="email"
          autoComplete="email"
          defaultValue={unsent.email}
        />
        <CustomEditor
          ref={editor}
          placeholder={placeholder}
          value={unsent.message}
          onChange={(message) => setUnsent({ ...unsent, message })}
          pluginConfig={PLUGINS}
          disableAutocomplete
        />
        <SubmitButton label="submit" isSending={loading} />
        {error && <FullWidthBanner error={error} />}
        <Link goBack>
          <Translate id="back_arrows" />
        </Link>
      </Form>
    </FormAuthContainer>
  );
}
