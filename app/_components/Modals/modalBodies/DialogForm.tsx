import { styled } from 'lib/styling';
import type { ComponentProps } from 'react';

/**
 * Groups a dialog's fields: Enter in one of them presses the form's button of type "submit". An
 * empty required field says so itself, not in a bubble in the browser's language.
 */
export const DialogForm = (props: Omit<ComponentProps<'form'>, 'onSubmit'>) => (
  <Form noValidate {...props} onSubmit={(event) => event.preventDefault()} />
);

/** Leaves the layout to the dialog. */
const Form = styled.form`
  display: contents;
`;
