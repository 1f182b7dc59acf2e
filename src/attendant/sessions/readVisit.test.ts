import { ETunnelSessionStatusId } from '@/common';
import { ConnectionError } from '@/core';
import { readVisit } from './readVisit';
import { sessionForTests } from './sessionForTests';

const waiting = sessionForTests();
const atGate = sessionForTests({ statusId: ETunnelSessionStatusId.AtGate });
const washed = sessionForTests({ statusId: ETunnelSessionStatusId.Finished });

test.each([
  ['a car in the list is as the list has it', { listed: atGate, lastListed: waiting }, [atGate, false]],
  ['one that drops out stays while the server is asked', { lastListed: waiting }, [waiting, true]],
  ['and when it cannot be reached', { lastListed: waiting, error: new ConnectionError('') }, [waiting, true]],
  ['but not when it refuses', { lastListed: waiting, error: new Error('Forbidden') }, [undefined, false]],
  [
    'a later refusal takes nothing back',
    { lastListed: waiting, answer: { session: atGate }, error: new Error() },
    [atGate, true],
  ],
  ['one that the server does not know is gone', { lastListed: waiting, answer: {} }, [undefined, false]],
  ['so is one that has driven off', { lastListed: waiting, answer: { session: washed } }, [undefined, false]],
  ['one that was opened afterwards stays', { lastListed: washed, answer: { session: washed } }, [washed, false]],
  ['a car that was never there', {}, [undefined, false]],
])('%s', (_, news, [session, isFollowed]) => {
  expect(readVisit(news)).toEqual({ session, isFollowed });
});
