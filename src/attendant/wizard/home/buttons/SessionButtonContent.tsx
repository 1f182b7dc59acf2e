import { useState } from 'react';
import { AttendantWizardPullForwardModal } from '@/attendant/wizard/home/AttendantWizardPullForwardModal';
import { EAttendantModeWizardOptionKey } from '@/common';
import { useGetDeviceType, ZudContainer, ZudText, ZudTileButton } from '@/ui';
import BailoutModal from './BailoutModal';
import RemoveInteriorSessionModal from './RemoveInteriorSessionModal';
import RewashModal from './RewashModal';
import { isMainButton, type SessionButton } from './SessionButton';
import StartNewSessionModal from './StartNewSessionModal';
import { useAttendantWizardOptions } from './useAttendantWizardOptions';
import { useSessionButtonsBySessionStatus } from './useSessionButtonsBySessionStatus';
import { useStartSale } from './useStartSale';
import { WaitForCustomer } from './WaitForCustomer';

type Question = 'rewash' | 'bailout' | 'startNewSession' | 'removeInteriorSession' | 'pullForward';

/** What staff can do for the selected car and its customer, besides the one main thing. */
export function SessionButtonContent({ isInteriorSession = false }: { isInteriorSession?: boolean }) {
  const [open, setOpen] = useState<Question>();
  const { sessionButtonsByUserType, loading } = useAttendantWizardOptions({ isInteriorSession });
  const { startInterior, startDetail } = useStartSale();
  const buttonsByStatus = useSessionButtonsBySessionStatus({
    isInteriorSession,
    onPressRewash: () => setOpen('rewash'),
    onPressBailout: () => setOpen('bailout'),
    onPressStartNewSession: () => setOpen('startNewSession'),
    onPressRemoveInteriorSession: () => setOpen('removeInteriorSession'),
    onPressPurchaseInterior: startInterior,
    onPressPurchaseDetail: startDetail,
  }).filter(({ active }) => active);

  // Hidden while the buttons load, but still there: one of them may be at work.
  const getModalProps = (question: Question) => ({
    visible: open === question && !loading,
    onClose: () => setOpen(present => (present === question ? undefined : present)),
  });

  return (
    <>
      <WaitForCustomer
        isWaiting={loading}
        withoutCustomer={<Tiles buttons={buttonsByStatus.filter(({ key }) => !SALES.includes(key))} />}
      >
        <Tiles buttons={[...sessionButtonsByUserType.filter(button => !isMainButton(button)), ...buttonsByStatus]} />
      </WaitForCustomer>
      <BailoutModal {...getModalProps('bailout')} />
      <RewashModal {...getModalProps('rewash')} onRewash={() => setOpen('pullForward')} />
      <StartNewSessionModal {...getModalProps('startNewSession')} />
      <RemoveInteriorSessionModal {...getModalProps('removeInteriorSession')} />
      <AttendantWizardPullForwardModal
        visible={open === 'pullForward' && !loading}
        setVisible={visible => setOpen(visible ? 'pullForward' : undefined)}
      />
    </>
  );
}

const SALES = [EAttendantModeWizardOptionKey.PurchaseInterior, EAttendantModeWizardOptionKey.PurchaseDetail];

function Tiles({ buttons }: { buttons: SessionButton[] }) {
  const { isTablet } = useGetDeviceType();
  return (
    <ZudContainer gap={4} columnsConfig={{ numColumns: isTablet ? 2 : 1 }}>
      {buttons.map(({ key, helperText, active: _, ...button }) => (
        <ZudContainer key={key} flex={1} gap={2}>
          <ZudTileButton {...button} />
          {helperText && <ZudText.CaptionSm color="info">{helperText}</ZudText.CaptionSm>}
        </ZudContainer>
      ))}
    </ZudContainer>
  );
}
