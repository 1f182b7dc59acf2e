import { EConfigurableText, EIntegrationKeys } from '@/common';
import {
  SecureStoreService,
  sendOnce,
  useConfigurableText,
  useFetchDataByKey,
  useIntegrationContext,
  useLatestRequest,
  useModal,
  useOnChange,
} from '@/core';
import { useUserContext } from '@/customer/user/UserContext';
import { type KrsAnswer, type KrsCard, useKrsEndpoints } from './useKrsEndpoints';

/** The customer's card of the rewards club, as far as the tenant has one, with its points and its punch clubs. */
export function useRewardsCard() {
  const { id: userId } = useUserContext().currentMobileUser;
  const isActive = Boolean(useIntegrationContext().activeIntegrationsByKey[EIntegrationKeys.KRS]?.length);
  const krs = useKrsEndpoints();
  const { confirm, showError } = useModal();
  const text = useConfigurableText();

  const cached = useFetchDataByKey(userId, id => SecureStoreService.getItemAsync(getStoreKey(id)), OF_USER);
  const card = useFetchDataByKey(isActive ? userId : null, krs.getBalance, OF_USER);
  const { cardNumber = null, balance = null } = getData(card.data) ?? {};

  // Activity and clubs belong to the card: they go with it, and what arrives after that is dropped.
  const activity = useFetchDataByKey(
    cardNumber,
    async () => {
      const answer = await krs.getActivityAndBalance();
      const latest = getData(answer);
      if (latest) {
        card.setData(held =>
          getData(held)?.cardNumber === cardNumber
            ? { status: SUCCESS, data: { cardNumber: latest.cardNumber, balance: latest.balance } }
            : held,
        );
      }
      return answer;
    },
    ON_REQUEST,
  );
  const clubs = useFetchDataByKey(cardNumber, krs.getClubStatus, ON_REQUEST);
  useOnChange(() => {
    if (!activity.isError && !clubs.isError) return;
    showError(text(EConfigurableText.KrsErrorBody) || undefined, text(EConfigurableText.KrsErrorHeader) || undefined);
  }, [activity.error, clubs.error]);

  const links = useLatestRequest(userId);
  const link = async (request: Promise<KrsAnswer<KrsCard>>) => {
    const answer = await request;
    const linked = getData(answer);
    if (linked) {
      links.outdate();
      // A balance that is still on its way is older than this.
      card.setData(answer);
      cached.setData(linked.cardNumber);
      SecureStoreService.setItemAsync(getStoreKey(userId), linked.cardNumber);
    }
    return answer;
  };
  /** Another registration would make a second card. */
  const register = (send: () => Promise<KrsAnswer<KrsCard>>) =>
    link(
      sendOnce(`rewards card ${userId}`, {
        send,
        async find() {
          const answer = await krs.getBalance();
          return getData(answer) && answer;
        },
      }),
    );
  const unlink = async () => {
    const isLatest = links.begin();
    card.setData(NO_CARD);
    await krs.signOut();
    // A balance asked for meanwhile may have brought the card back. One that was linked since then stays.
    if (isLatest()) card.setData(NO_CARD);
  };

  return {
    /** Whether the tenant has a rewards club at all. */
    isActive,
    cardNumber,
    /** The card that this user had last on this device. */
    cachedCardNumber: cached.data ?? null,
    balance,
    activity: getData(activity.data)?.activity ?? null,
    clubs: getData(clubs.data) ?? null,
    refreshActivityAndBalance: () => (cardNumber ? activity.retry() : card.retry()),
    refreshClubs: () => clubs.retry(),
    refreshBalance: () => card.retry(),
    registerPhysical: (body: Parameters<typeof krs.registerPhysical>[0]) => register(() => krs.registerPhysical(body)),
    registerVirtual: (body: Parameters<typeof krs.registerVirtual>[0]) => register(() => krs.registerVirtual(body)),
    signIn: (body: Parameters<typeof krs.signIn>[0]) => link(krs.signIn(body)),
    getCardNumbers: krs.getCardNumbers,
    resetPin: krs.resetPin,

    /** Asks first where the tenant has a question for it. */
    async signOut() {
      const message = text(EConfigurableText.KrsSignOutMessage);
      if (message) confirm({ message, onConfirm: unlink });
      else await unlink();
    },
  };
}

export const SUCCESS = 0;

const NO_CARD: KrsAnswer<KrsCard> = { status: -1 };

function getData<Data>(answer: KrsAnswer<Data> | null) {
  return answer?.status === SUCCESS ? answer.data : undefined;
}

const getStoreKey = (userId: number) => `KRS_CACHED_CARDNUMBER_${userId}`;

// The card is the user's, whichever account they look at.
const OF_USER = { followsAccount: false };
const ON_REQUEST = { ...OF_USER, handleInitialDataLoad: false };
