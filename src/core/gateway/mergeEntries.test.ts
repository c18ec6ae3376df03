import { gql, InMemoryCache } from '@apollo/client';

import { mergeEntries } from './mergeEntries';

test('two screens that select other fields of a list without ids keep both answers', () => {
  const cache = new InMemoryCache({
    typePolicies: { Query: { fields: { profiles: { merge: mergeEntries('employer') } } } },
  });
  const names = gql`
    {
      profiles {
        employer
        name
      }
    }
  `;
  const states = gql`
    {
      profiles {
        employer
        state
      }
    }
  `;
  const profile = (fields: object) => ({ __typename: 'Profile', ...fields });
  cache.writeQuery({
    query: names,
    data: {
      profiles: [profile({ employer: 1, name: 'One' }), profile({ employer: 2, name: 'Two' })],
    },
  });
  cache.writeQuery({ query: states, data: { profiles: [profile({ employer: 2, state: 'on' })] } });

  const expected = (fields: object) => ({ profiles: [expect.objectContaining(fields)] });
  expect(cache.readQuery({ query: names })).toEqual(expected({ employer: 2, name: 'Two' }));
  expect(cache.readQuery({ query: states })).toEqual(expected({ employer: 2, state: 'on' }));
});
