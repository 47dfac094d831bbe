/*
 * Shows a form's posts under a half-transparent layer, with the form handed to the preview through
 * a context provider of its own. `inert` is what keeps clicks and focus out; the layer just dims.
 */
import type { Form } from 'app/vantor/hooks/forms/query/Form';
import { styled } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { FormBuilderContextProvider } from '../FormBuilderContext/FormBuilderContext';
import { FormPreview } from '../FormPreview/FormPreview';

/** The posts of a form, only to look at. */
export default function CopiedFormPreview({ form }: { form: Form }) {
  return (
    <Dimmed inert>
      <FormBuilderContextProvider form={form}>
        <FormPreview />
      </FormBuilderContextProvider>
    </Dimmed>
  );
}

const Dimmed = styled.div`
  position: relative;
  flex: none;
  &::after {
    content: '';
    position: absolute;
    inset: 0;
    z-index: 1;
    background: ${neutral(100)};
    opacity: 0.5;
  }
`;
