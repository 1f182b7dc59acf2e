import type { WashHistoryEntry } from '@/attendant/sessions/MemberData';
import { useFetchData, useOnChange } from '@/core';
import { ZudActionButton, ZudContainer, ZudLoadingIndicator, ZudModal, ZudText } from '@/ui';
import { WashHistoryCard } from './WashHistoryCard';

interface WashHistoryModalProps {
  visible: boolean;
  onClose: () => void;
  /** Nothing where there is no customer to ask for. */
  getWashHistoryData: () => Promise<WashHistoryEntry[]> | undefined;
}

/** The washes of the last 30 days. They are asked for when it first opens. */
export function WashHistoryModal({ visible, onClose, getWashHistoryData }: WashHistoryModalProps) {
  const washes = useFetchData(async () => (await getWashHistoryData()) ?? [], { handleInitialDataLoad: false });

  useOnChange(() => {
    if (visible && !washes.data && !washes.loading) washes.retry();
  }, [visible]);

  return (
    <ZudModal
      visible={visible}
      onDismiss={onClose}
      width="large"
      minHeight="large"
      header={{ titleText: 'Wash History', onClose }}
      padding={4}
      gap={4}
    >
      {washes.loading ? (
        <ZudContainer alignItems="center" padding={10}>
          <ZudLoadingIndicator />
        </ZudContainer>
      ) : (
        washes.data?.map(entry => <WashHistoryCard key={entry.date} {...entry} />)
      )}
      {washes.data?.length === 0 && !washes.loading && (
        <ZudText.BodyMd color="info" align="center">
          No wash history
        </ZudText.BodyMd>
      )}
      {washes.isError && !washes.data && (
        <ZudContainer gap={4}>
          <ZudText.BodyMd color="text" align="center">
            The washes could not be loaded.
          </ZudText.BodyMd>
          <ZudActionButton label="Try again" mode="secondary-action-outlined" onPress={() => washes.retry()} />
        </ZudContainer>
      )}
    </ZudModal>
  );
}
