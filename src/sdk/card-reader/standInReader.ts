import type { CardReader, CardReaderEvents, CardReaderHandle, ReaderError } from './CardReader';

/** What can happen while the reader waits for a card. */
export type CardChoice = 'tap' | 'decline' | 'break-off' | 'lose-answer' | 'unplug';

interface StandInReaderState {
  isInitialized: boolean;
  connectedReader: CardReader | undefined;
  discoveredReaders: CardReader[];
  /** While the reader waits for a card. Without an amount it is only saved. */
  waiting: { amount?: number; choose: (choice: CardChoice) => void } | undefined;
}

const SWITCHED_OFF: StandInReaderState = {
  isInitialized: false,
  connectedReader: undefined,
  discoveredReaders: [],
  waiting: undefined,
};

let state = SWITCHED_OFF;
const listeners = new Set<() => void>();
type CardReaderEvent = (events: CardReaderEvents) => void;
const observers = new Set<(event: CardReaderEvent) => void>();

const set = (change: Partial<StandInReaderState>) => {
  state = { ...state, ...change };
  for (const listener of listeners) listener();
};
const tell = (event: CardReaderEvent) => {
  for (const observer of observers) observer(event);
};

/** Does in the browser what a card reader does beside a phone. Its panel stands for the customer with their card. */
export const standInReader = {
  getState: () => state,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  observe(observer: (event: CardReaderEvent) => void) {
    observers.add(observer);
    return () => void observers.delete(observer);
  },
  switchOn(getToken: () => Promise<string>) {
    getConnectionToken = getToken;
    return () => {
      state.waiting?.choose('break-off');
      set(SWITCHED_OFF);
    };
  },
};

let getConnectionToken = async () => '';
/** The sandbox's connection token is the address at which it takes payments. */
let address = '';
let chosen: CardChoice = 'tap';

export const operations: Omit<CardReaderHandle, 'isInitialized' | 'connectedReader' | 'discoveredReaders'> = {
  requestPermissions: async () => undefined,
  async initialize() {
    const [token] = await Promise.allSettled([getConnectionToken()]);
    if (token.status === 'rejected') return { error: { code: 'NO_TOKEN', message: 'There is no connection token.' } };
    address = token.value;
    set({ isInitialized: true });
    return {};
  },
  async discoverReaders() {
    set({ discoveredReaders: [SAMPLE_READER] });
    return {};
  },
  cancelDiscovering: async () => set({ discoveredReaders: [] }),
  async connectReader(connectedReader) {
    tell(events => events.onDidChangeConnectionStatus('connecting'));
    set({ connectedReader, discoveredReaders: [] });
    tell(events => events.onDidChangeConnectionStatus('connected'));
    return {};
  },
  async disconnectReader() {
    set({ connectedReader: undefined });
    tell(events => events.onDidChangeConnectionStatus('notConnected'));
  },
  installAvailableUpdate: async () => undefined,

  createPaymentIntent: payment => ask(`${address}/intents`, payment),
  async collectPaymentMethod(payment) {
    const error = await readCard(payment.amount);
    return error ? { error } : { paymentIntent: { ...payment, status: 'requiresConfirmation' } };
  },
  async confirmPaymentIntent({ id }) {
    const answer = await ask(`${address}/intents/${id}/confirm`, getCard());
    if (chosen !== 'lose-answer') return answer;
    // Whoever asks again is told.
    chosen = 'tap';
    return NO_ANSWER;
  },
  cancelPaymentIntent: ({ id }) => ask(`${address}/intents/${id}/cancel`),
  cancelCollectPaymentMethod: async () => state.waiting?.choose('break-off'),

  async retrieveSetupIntent(id) {
    const { isOpen } = await (await fetch(id)).json();
    return { setupIntent: { id, status: isOpen ? 'requiresPaymentMethod' : 'succeeded' } };
  },
  async collectSetupIntentPaymentMethod(setupIntent) {
    const error = await readCard();
    return error ? { error } : { setupIntent };
  },
  async confirmSetupIntent({ id = '' }) {
    const { error } = await ask(id, getCard());
    if (chosen === 'lose-answer') return NO_ANSWER;
    return error ? { error } : { setupIntent: { id, status: 'succeeded' } };
  },
  cancelCollectSetupIntent: async () => state.waiting?.choose('break-off'),
};

const NO_ANSWER = { error: { code: 'REQUEST_TIMED_OUT', message: 'The payment provider did not answer.' } };

const SAMPLE_READER: CardReader = { serialNumber: 'STRM26138003393', batteryLevel: 0.87 };

/** Answers why no card was read. */
async function readCard(amount?: number): Promise<ReaderError | undefined> {
  if (!state.connectedReader) return { code: 'NOT_CONNECTED_TO_READER', message: 'There is no reader.' };

  chosen = await new Promise<CardChoice>(choose => set({ waiting: { amount, choose } }));
  set({ waiting: undefined });
  if (chosen === 'break-off') return { code: 'CANCELED', message: 'The payment was canceled.', reason: 'canceled' };
  if (chosen !== 'unplug') return undefined;
  set({ connectedReader: undefined });
  tell(events => events.onDidDisconnect('poweredOff'));
  return { code: 'BLUETOOTH_DISCONNECTED', message: 'The reader is switched off.' };
}

const getCard = () =>
  chosen === 'decline'
    ? { card: { brand: 'visa', last4: '0002' }, declined: true }
    : { card: { brand: 'visa', last4: '4242' } };

async function ask(url: string, body: object = {}) {
  try {
    const response = await fetch(url, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
    if (response.status === 204) return {};
    const answer = await response.json();
    if (response.ok) return { paymentIntent: answer };
    const { id, message, data } = answer.error;
    const error: ReaderError = {
      code: id,
      message,
      declineCode: data?.decline_code,
      paymentIntent: data?.paymentIntent,
    };
    return { error };
  } catch (error) {
    return { error: { code: 'STRIPE_API_CONNECTION_ERROR', message: String(error) } };
  }
}
