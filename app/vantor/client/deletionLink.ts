import { ApolloLink } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import { Kind } from 'graphql';
import { map } from 'rxjs';

interface Options {
  /** The server also calls the record gone if the member may no longer see it. */
  mayBeHidden?: boolean;
}

/**
 * The context of a deletion, with what the server answers to it. It is sent again if its answer was
 * lost. If the record is gone already, thanks to the first attempt or a colleague, it has succeeded. One
 * that may only be hidden has to be gone after a first attempt.
 */
export const deletion = (answer: unknown, { mayBeHidden = false }: Options = {}) => ({
  isRepeatable: true,
  answerIfGone: answer,
  mayBeHidden,
});

/** Whether the server says that the record doesn't exist. */
export const isGone = ({ errors = [] }: Pick<ApolloLink.Result, 'errors'>) =>
  errors.length > 0 && errors.every(({ extensions }) => extensions?.code === 'NOT_FOUND');

export const deletionLink = new ApolloLink((operation, forward) => {
  const { answerIfGone } = operation.getContext();
  if (!answerIfGone) return forward(operation);
  const [field] = getMainDefinition(operation.query).selectionSet.selections;
  const name = field?.kind === Kind.FIELD ? field.name.value : '';
  return forward(operation).pipe(
    map((result) => {
      const { mayBeHidden, isRepeated } = operation.getContext();
      const isDeleted = isGone(result) && (!mayBeHidden || isRepeated);
      return isDeleted ? { data: { [name]: answerIfGone } } : result;
    }),
  );
});
