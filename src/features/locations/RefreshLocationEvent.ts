type Listener = () => void;

const listeners = new Set<Listener>();

/** Asks whoever keeps the user's position for a fresh one. */
export const RefreshLocationEvent = {
  subscribe(listener: Listener) {
    listeners.add(listener);
  },

  unsubscribe(listener: Listener) {
    listeners.delete(listener);
  },

  emit() {
    for (const listener of listeners) listener();
  },
};
