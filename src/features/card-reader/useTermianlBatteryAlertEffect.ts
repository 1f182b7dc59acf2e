import { useOnChange } from '@/core';
import { showAlert } from '@/sdk/alerts';
import type { CardReader } from '@/sdk/card-reader';

/** Staff charge the reader before it goes out in the middle of a sale. */
export function useTermianlBatteryAlertEffect(connectedReader?: CardReader) {
  const level = connectedReader?.batteryLevel;

  useOnChange(() => {
    if (!level || level >= 0.2) return;
    const percent = level < 0.1 ? 10 : 20;
    showAlert('Stripe Reader: Low Battery', `Battery has fallen below ${percent}%. Charge the device soon.`);
  }, [level]);
}
