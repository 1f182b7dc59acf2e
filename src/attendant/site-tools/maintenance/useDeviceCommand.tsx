import { useState } from 'react';
import { EEndpointType } from '@/common';
import { useApi } from '@/core';
import { ZudModal, ZudSnackbar, ZudText } from '@/ui';

interface DeviceCommand {
  /** Of the resource, and the command itself: "kiosk-maintenance/restart-kiosk". */
  resource: string;
  path: string;
  /** What the server is told of the device. Nothing is sent while there is none. */
  device: Record<string, number> | undefined;
  title: string;
  warning?: string;
  sent: string;
  failed: string;
}

/**
 * Sends a command to a machine of the site, after a question, and says whether the server took it. What the machine
 * makes of it, nobody tells the app.
 */
export function useDeviceCommand({ resource, path, device, title, warning, sent, failed }: DeviceCommand) {
  const { post } = useApi(EEndpointType.User, resource);
  const [isAsking, setIsAsking] = useState(false);
  const [isSending, setIsSending] = useState(false);
  const [outcome, setOutcome] = useState<'success' | 'error'>();
  const close = () => setIsAsking(false);

  const send = async () => {
    if (!device) {
      setOutcome('error');
      return;
    }
    setIsSending(true);
    const result = await post(path, device).then(
      () => 'success' as const,
      // Reported by the request.
      () => 'error' as const,
    );
    setOutcome(result);
    setIsSending(false);
    close();
  };

  return {
    ask: () => setIsAsking(true),
    isSending,
    modals: (
      <>
        <ZudModal
          visible={isAsking}
          onDismiss={close}
          width="large"
          padding={4}
          header={{ titleText: title, onClose: close }}
          actionsConfig={{
            flexDirection: 'column',
            actions: [
              { label: 'Confirm', mode: 'principal-action', loading: isSending, disabled: isSending, onPress: send },
              { label: 'Cancel', mode: 'secondary-action-outlined', onPress: close },
            ],
          }}
        >
          {warning && <ZudText.BodyMd color="text">{warning}</ZudText.BodyMd>}
        </ZudModal>
        <ZudSnackbar
          visible={!!outcome}
          type={outcome ?? 'success'}
          label={outcome === 'error' ? failed : sent}
          icon="close"
          onIconPress={() => setOutcome(undefined)}
          onDismiss={() => setOutcome(undefined)}
          duration={5000}
        />
      </>
    ),
  };
}
