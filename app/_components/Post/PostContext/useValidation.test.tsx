/*
 * Checks how the errors of one refused post are split between an input and a toast. A button hands
 * the refusal to the post context, and only one of the two refused fields has a wrapper on the
 * page.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { fireEvent, screen } from '@testing-library/react';
import { renderAs } from 'app/testing/renderAs';
import { expect, test } from 'vitest';
import { ValidationWrapper } from '../PostFormFields/ValidationWrapper';
import { usePostContextState } from './PostContext';
import { PostContextProvider } from './PostContextProvider';
import { PostMode } from './types';

const errors = ['shown', 'hidden'].map((inputName) => ({
  type: 'InvalidFormValue',
  inputName,
  message: `${inputName} is required`,
}));
const refusal = new CombinedGraphQLErrors({ errors: [{ message: '', extensions: { errors } }] });

function Refused() {
  const { translateAndSetValidationErrors } = usePostContextState();
  return (
    <ValidationWrapper inputName="shown">
      <button type="button" onClick={() => translateAndSetValidationErrors(refusal)}>
        Publish
      </button>
    </ValidationWrapper>
  );
}

test('each error shows once, even if its field is hidden', async () => {
  await renderAs(
    'ada',
    <PostContextProvider mode={PostMode.add}>
      <Refused />
    </PostContextProvider>,
  );
  fireEvent.click(screen.getByText('Publish'));
  // The match is exact, so a toast reading 'shown is required, hidden is required' would fail
  // here.
  await screen.findByText('hidden is required');
  // Waits for the wrapper's message and counts it, since a toast with the same text would be a
  // second match.
  expect(await screen.findAllByText(/shown is required/)).toHaveLength(1);
});
