import type { IncompleteActivity, LastActivity } from './UserActivity';

export interface UserActivity {
  /** Until the first answer, and while a newer one is on its way. */
  loading: boolean;
  lastUserCarWashActivity?: LastActivity;
  incompleteActivity?: IncompleteActivity;
  /** The customer has left the code, and only the server can tell whether the site has taken it. */
  isCodeLeft?: boolean;
  /** The site may have taken it since the server was asked: it isn't offered before that was tried once more. */
  isCodeInDoubt?: boolean;
  /** They want something else first: the wash tab does without it until they have been in another tab. */
  isCodePutAside?: boolean;
  /** The code that the customer keeps until they are at its site. */
  keptCodeId?: string;
}

interface Held extends UserActivity {
  /** The customer whose activity it is. */
  userKey?: string;
}

export const NO_ACTIVITY: UserActivity = { loading: true };

const followers = new Set<(held: Held) => void>();
let held: Held = NO_ACTIVITY;

/** Holds the activity of one customer at a time for the whole app. */
export const UserActivityStore = {
  subscribe(follow: (held: Held) => void) {
    followers.add(follow);
    follow(held);
    return { unsubscribe: () => void followers.delete(follow) };
  },

  /** What is held of anybody else goes. */
  serve(userKey: string | undefined) {
    if (held.userKey !== userKey) set({ ...NO_ACTIVITY, userKey });
  },

  /** The same, with something new about them. What comes late for somebody else is dropped. */
  merge(userKey: string | undefined, changes: Partial<UserActivity>) {
    if (held.userKey === userKey) set({ ...held, ...changes });
  },

  clear: () => set({ ...NO_ACTIVITY, userKey: held.userKey }),
};

function set(next: Held) {
  held = next;
  for (const follow of followers) follow(held);
}
