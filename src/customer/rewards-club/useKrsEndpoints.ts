import { useKrsApi } from '@/core';

/** Every answer of the rewards club but the list of card numbers. */
export interface KrsAnswer<Data> {
  /** 0 for success. */
  status: number;
  /** Some screens show it. */
  message?: string | null;
  data?: Data | null;
}

/** The club sends some numbers as texts. */
export type KrsNumber = number | string;

export interface KrsCard {
  cardNumber: string;
  balance: KrsNumber;
}

export interface KrsActivity extends KrsCard {
  activity: KrsActivityEntry[];
}

export interface KrsActivityEntry {
  /** "redeemed"; points of any other type were issued. */
  type: string;
  /** The place. */
  name: string;
  date: string;
  /** Without a sign. */
  points: KrsNumber;
}

/** A punch card. */
export interface KrsClub {
  id: number | string;
  currentPunches: KrsNumber;
  numberToGet: KrsNumber;
  /** With "%d" in the place of the punches that are still needed. */
  progressMsg: string;
  clubImageUrl?: string | null;
}

export function useKrsEndpoints() {
  const { get, post } = useKrsApi();
  return {
    getBalance: () => get<KrsAnswer<KrsCard>>('get-balance'),
    getActivityAndBalance: () => get<KrsAnswer<KrsActivity>>('get-activity-and-balance'),
    getClubStatus: () => get<KrsAnswer<KrsClub[]>>('get-club-status'),
    getCardNumbers: () => get<string[]>('get-card-numbers'),
    registerPhysical: (body: { cardNumber: string; pin: string }) =>
      post<KrsAnswer<KrsCard>>('register-physical', body),
    registerVirtual: (body: { pin: string }) => post<KrsAnswer<KrsCard>>('register-virtual', body),
    signIn: (body: { customerNumber: string; pin: string }) => post<KrsAnswer<KrsCard>>('sign-in', body),
    resetPin: (customerNumber: string) => post<KrsAnswer<never>>('reset-pin', { customerNumber }),
    signOut: () => post('sign-out'),
  };
}
