import { styled } from 'lib/styling';
import type { ComponentProps } from 'react';

/** Groups a dialog's fields: Enter in one of them presses the form's button of type "submit". */
export const DialogForm = (props: Omit<ComponentProps<'form'>, 'onSubmit'>) => (
  <Form {...props} onSubmit={(event) => event.preventDefault()} />
);

/** Leaves the layout to the dialog. */
const Form = styled.form`
  display: contents;
`;
