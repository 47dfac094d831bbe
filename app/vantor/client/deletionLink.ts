import { ApolloLink } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import { Kind } from 'graphql';
import { map } from 'rxjs';

/**
 * The context of a deletion, with what the server answers to it. It is sent again if its answer was
 * lost. If the record is gone already, thanks to the first attempt or a colleague, it has succeeded.
 */
export const deletion = (answer: unknown) => ({ isRepeatable: true, answerIfGone: answer });

const isGone = ({ errors = [] }: ApolloLink.Result) =>
  errors.length > 0 && errors.every(({ extensions }) => extensions?.code === 'NOT_FOUND');

export const deletionLink = new ApolloLink((operation, forward) => {
  const { answerIfGone } = operation.getContext();
  if (!answerIfGone) return forward(operation);
  const [field] = getMainDefinition(operation.query).selectionSet.selections;
  const name = field?.kind === Kind.FIELD ? field.name.value : '';
  return forward(operation).pipe(
    map((result) => (isGone(result) ? { data: { [name]: answerIfGone } } : result)),
  );
});
