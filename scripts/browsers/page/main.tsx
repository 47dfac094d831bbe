import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import PenwickEditor from 'app/_components/FormElements/PenwickEditor/PenwickEditor';
import { Themed } from 'app/testing/renderThemed';
import { createRoot } from 'react-dom/client';

const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });

// What surrounds the editor must change nothing: comments stand in a list, for example.
createRoot(document.body.appendChild(document.createElement('main'))).render(
  <Themed>
    <ApolloProvider client={client}>
      <table>
        <tbody>
          <tr>
            <td>
              <blockquote>
                <ul>
                  <li>
                    <PenwickEditor autofocus />
                  </li>
                </ul>
              </blockquote>
            </td>
          </tr>
        </tbody>
      </table>
    </ApolloProvider>
  </Themed>,
);
