import { getStateDifference } from './stateDifference';

test('each item is listed once: changed ones as they are now, unchanged ones as they were', () => {
  const [kept, changed, gone] = [
    { id: 1, name: 'Bay 1', seen: 1 },
    { id: 2, name: 'Bay 2', seen: 1 },
    { id: 3, name: 'Bay 3', seen: 1 },
  ];
  const keptNow = { ...kept, seen: 2 };
  const changedNow = { ...changed, name: 'Tunnel' };
  const fresh = { id: 4, name: 'Bay 4', seen: 2 };

  const difference = getStateDifference(
    { oldState: [kept, changed, gone], newState: [fresh, changedNow, keptNow] },
    { identifiers: ['id'], modifiers: ['name'] },
  );

  expect(difference).toEqual({ added: [fresh], removed: [gone], modified: [changedNow], unchanged: [kept] });
});
