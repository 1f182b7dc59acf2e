import type { SandboxRewardsCard } from '@sandbox/data/rewardsClub';
import type { Call } from '@sandbox/resources/Call';
import { get, post, type Resource } from '@sandbox/resources/Resource';
import type { KrsActivity, KrsAnswer, KrsCard, KrsClub } from '@/customer/rewards-club/useKrsEndpoints';

/** The rewards club outside of the platform. It tells its refusals in its answers. */
export const rewardsClub: Resource = [
  get('user/krs/get-balance', call => answerFor(findOwn(call), describeCard)),
  get('user/krs/get-activity-and-balance', call =>
    answerFor(findOwn(call), (card): KrsActivity => ({ ...describeCard(card), activity: card.activity })),
  ),
  get('user/krs/get-club-status', call => answerFor(findOwn(call), (card): KrsClub[] => card.clubs)),
  get('user/krs/get-card-numbers', ({ data, user }): string[] =>
    data.rewardsCards.filter(({ phone }) => phone && phone === user.phone_number__c).map(card => card.cardNumber),
  ),

  post('user/krs/sign-in', { customerNumber: 'text', pin: 'text' }, call => {
    const card = findByNumber(call, call.body.customerNumber);
    if (!card) return refuse('Customer not found.');
    return card.pin === call.body.pin ? connect(call, card) : refuse('The PIN is wrong.');
  }),

  post('user/krs/register-physical', { cardNumber: 'text', pin: 'text' }, call => {
    const { cardNumber, pin } = call.body;
    if (findByNumber(call, cardNumber)) return refuse('This card is registered already.');
    return connect(call, createCard(call, cardNumber, pin));
  }),

  post('user/krs/register-virtual', { pin: 'text' }, call => {
    const cardNumber = String(6_010_990_000_000_000 + call.data.rewardsCards.length);
    return connect(call, createCard(call, cardNumber, call.body.pin));
  }),

  post('user/krs/reset-pin', { customerNumber: 'text' }, call =>
    findByNumber(call, call.body.customerNumber)
      ? { status: 0, message: 'We have sent you a new PIN.' }
      : refuse('We know nobody with this number.'),
  ),

  post('user/krs/sign-out', {}, call => {
    const card = findOwn(call);
    if (card) card.userId = null;
  }),
];

function findOwn({ data, user }: Call) {
  return data.rewardsCards.find(({ userId }) => userId === user.external_id__c);
}

function findByNumber({ data }: Call, customerNumber: string) {
  return data.rewardsCards.find(({ cardNumber, phone }) => customerNumber === cardNumber || customerNumber === phone);
}

function createCard({ data, user }: Call, cardNumber: string, pin: string): SandboxRewardsCard {
  const card = {
    cardNumber,
    pin,
    phone: user.phone_number__c ?? null,
    userId: null,
    balance: 0,
    activity: [],
    clubs: [],
  };
  data.rewardsCards.push(card);
  return card;
}

function connect({ user }: Call, card: SandboxRewardsCard): KrsAnswer<KrsCard> {
  card.userId = user.external_id__c;
  return answerFor(card, describeCard);
}

function describeCard({ cardNumber, balance }: SandboxRewardsCard): KrsCard {
  return { cardNumber, balance };
}

function answerFor<Data>(
  card: SandboxRewardsCard | undefined,
  describe: (card: SandboxRewardsCard) => Data,
): KrsAnswer<Data> {
  return card ? { status: 0, message: '', data: describe(card) } : refuse('No card is connected.');
}

const refuse = (message: string) => ({ status: 1, message });
