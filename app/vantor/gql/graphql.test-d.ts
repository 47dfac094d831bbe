import type { ApolloClient } from '@apollo/client';
import { graphql } from './graphql';
import { LIKE_POST } from './src/posts/mutation/likePost';
import { GET_POST } from './src/posts/query/getPost';

declare const client: ApolloClient;

const { data } = await client.query({ query: GET_POST, variables: { postId: 1 } });
data?.getPost?.id satisfies number | undefined;
// @ts-expect-error: a field of another operation
data?.likePost;
// @ts-expect-error: a variable of the wrong type
client.mutate({ mutation: LIKE_POST, variables: { postId: '1' } });
// @ts-expect-error: a document that codegen has not seen
client.query({ query: graphql('query Unknown { id }') });
