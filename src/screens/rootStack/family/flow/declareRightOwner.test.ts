import { resetUserRecords } from '@/core/records';
import { profileHandlerInfosVar, toNewRightOwner, type NewRightOwner } from '@/data/profile';
import { createGateway } from '@/shared/testing/createGateway';

import { declareRightOwner } from './declareRightOwner';

const start = (startedAt: number, firstname: string): NewRightOwner => ({
  ...toNewRightOwner({ orgaId: 'employer', rightOwnerType: 'CHILD' }),
  startedAt,
  firstname,
  lastname: 'Morel',
  birthdate: '2020-02-03',
});

test.each([
  ['is not sent when its name is corrected', start(1, 'Zoé'), 'fails', 1],
  ['counts when it is declared again', start(2, 'Zoe'), 'is done', 1],
  ['does not stand against a sibling', start(2, 'Max'), 'is done', 2],
])('a child whose answer got lost %s', async (_what, next, end, calls) => {
  resetUserRecords();
  const declared = { firstname: 'Zoe', lastname: 'Morel', birthdate: '2020-02-03' };
  const records = [{ status: 'TO_CHECK', documents: [], rightOwnerRequest: declared }];
  const profiles = [{ orgaId: 'employer', childrenCurrentRequest: { id: 'request', records } }];
  let isOffline = true;
  const { client, sent } = createGateway({
    UpdateRightsOwner: () =>
      isOffline
        ? Promise.reject(new TypeError('Network request failed'))
        : { pacUpdateRightsOwner: { __typename: 'PacEpRequest', id: 'request' } },
    getAllRightsOwner: () =>
      isOffline
        ? Promise.reject(new TypeError('Network request failed'))
        : { authenticatedUser: { id: 'user', extendedProfiles: profiles } },
  });
  const declare = (child: NewRightOwner) => {
    profileHandlerInfosVar({ ...profileHandlerInfosVar(), newRightOwner: child });
    return declareRightOwner(client, child).then(
      () => 'is done',
      () => 'fails',
    );
  };

  expect(await declare(start(1, 'Zoe'))).toBe('fails');
  isOffline = false;
  expect(await declare(next)).toBe(end);
  expect(sent('UpdateRightsOwner')).toHaveLength(calls);
});
