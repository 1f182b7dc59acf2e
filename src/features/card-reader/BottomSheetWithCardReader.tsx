import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EkLoadingScreen, ELoaderOptions, TEST_IDS, useOnChange } from '@/core';
import type { CardReader } from '@/sdk/card-reader';
import { EkText, ZudButtonWide, ZudLoadingIndicator } from '@/ui';
import { ConnectedReaderStatus } from './ConnectedReaderStatus';
import { ECardReadStatus } from './ECardReadStatus';
import { EStripeTerminalState } from './EStripeTerminalState';
import { StripeReaderConnectionSheet } from './StripeReaderConnectionSheet';
import { useStripeTerminalContext } from './StripeTerminalContext';

interface BottomSheetWithCardReaderProps {
  loading: boolean;
  connectedReader?: CardReader;
  cardReadStatus: ECardReadStatus;
  setCardReadStatus: (status: ECardReadStatus) => void;
  cancelReadCard: () => Promise<unknown>;
  /** Reads a card, and sets the status by what comes of it. */
  captureWithReader: () => Promise<unknown>;
  /** Leaves the reader alone, for a card that is typed in. */
  captureManually: () => Promise<unknown>;
  /** After a success has been seen. */
  closeAndProceed: () => Promise<unknown>;
}

/** Reads the customer's card, again after each failure, as long as the sheet is open and a reader is connected. */
export function BottomSheetWithCardReader({
  loading,
  connectedReader,
  cardReadStatus,
  setCardReadStatus,
  cancelReadCard,
  captureWithReader,
  captureManually,
  closeAndProceed,
}: BottomSheetWithCardReaderProps) {
  const { terminalState } = useStripeTerminalContext();
  const [connectsReader, setConnectsReader] = useState(false);
  const serialNumber = connectedReader?.serialNumber;

  // The sheet can still be seen for a moment. The reader must not wait for another card then.
  const isLeft = useRef(false);
  const captureUnlessLeft = () => {
    if (!isLeft.current) captureWithReader();
  };
  const leave = () => {
    isLeft.current = true;
    return captureManually();
  };

  const capture = useEffectEvent(captureUnlessLeft);
  const cancel = useEffectEvent(cancelReadCard);
  useEffect(() => {
    if (!serialNumber) return;
    capture();
    return () => void cancel();
  }, [serialNumber]);

  useOnChange(() => {
    if (terminalState === EStripeTerminalState.Reconnecting) setConnectsReader(true);
    if (terminalState === EStripeTerminalState.Connected) setConnectsReader(false);
  }, [terminalState]);

  const manualButton = (
    <View testID={TEST_IDS.BottomSheetWithCardReader_ManualButton}>
      <ZudButtonWide
        testID={TEST_IDS.BottomSheetWithCardReader_CaptureManually}
        buttonType="filled"
        label="Capture Card Manually"
        onPress={leave}
      />
    </View>
  );

  if (connectsReader) {
    const goOn = () => {
      setCardReadStatus(ECardReadStatus.scanCard);
      setConnectsReader(false);
    };
    return (
      <>
        <StripeReaderConnectionSheet onConnect={goOn} />
        <View style={styles.connection}>{manualButton}</View>
      </>
    );
  }

  const readAgain = () => {
    setCardReadStatus(ECardReadStatus.scanCard);
    captureUnlessLeft();
  };
  return (
    <View
      testID={TEST_IDS.BottomSheetWithCardReader_View_Ancestor}
      style={[styles.sheet, { minHeight: connectedReader ? 400 : 150 }]}
    >
      <EkText.Bold
        testID={TEST_IDS.BottomSheetWithCardReader_EkText_Capture}
        role="heading"
        size={20}
        style={styles.text}
      >
        Capture Card and Checkout
      </EkText.Bold>

      <View
        testID={TEST_IDS.BottomSheetWithCardReader_View_Status}
        style={[styles.status, { height: connectedReader ? 200 : 65 }]}
      >
        {!connectedReader && <ConnectedReaderStatus onPress={() => setConnectsReader(true)} />}
        {loading && (
          <View testID={TEST_IDS.BottomSheetWithCardReader_ActivityIndicator} style={styles.spinner}>
            <ZudLoadingIndicator size="lg" />
          </View>
        )}
        {connectedReader && !loading && (
          <CardReadProgress status={cardReadStatus} readAgain={readAgain} closeAndProceed={closeAndProceed} />
        )}
      </View>

      <View testID={TEST_IDS.BottomSheetWithCardReader_View_BtnContainer} style={styles.buttons}>
        {cardReadStatus !== ECardReadStatus.paymentScanSuccess && manualButton}
        {connectedReader && (
          <ConnectedReaderStatus
            onPress={() => {
              setConnectsReader(true);
              return cancelReadCard();
            }}
          />
        )}
      </View>
    </View>
  );
}

interface CardReadProgressProps {
  status: ECardReadStatus;
  readAgain: () => void;
  closeAndProceed: () => unknown;
}

function CardReadProgress({ status, readAgain, closeAndProceed }: CardReadProgressProps) {
  switch (status) {
    case ECardReadStatus.paymentScanSuccess:
      return (
        <>
          <EkText testID={TEST_IDS.BottomSheetWithCardReader_EkText_Captured} size={18} style={styles.text}>
            Card captured successfully!
          </EkText>
          <View style={styles.animation}>
            <EkLoadingScreen
              animationKey={ELoaderOptions.PaymentSuccess}
              loop={false}
              onAnimationFinish={closeAndProceed}
            />
          </View>
        </>
      );
    case ECardReadStatus.paymentScanFail:
      return (
        <View style={styles.animation}>
          <EkLoadingScreen animationKey={ELoaderOptions.PaymentFailed} loop={false} onAnimationFinish={readAgain} />
        </View>
      );
    case ECardReadStatus.scanCard:
      return (
        <>
          <EkText testID={TEST_IDS.BottomSheetWithCardReader_EkText_TapSwipe} size={18} style={styles.text}>
            Tap, Insert, or Swipe Card
          </EkText>
          <View style={styles.animation}>
            <EkLoadingScreen animationKey={ELoaderOptions.ScanPayment} />
          </View>
        </>
      );
    case ECardReadStatus.readerNotConnected:
      return null;
  }
}

const styles = StyleSheet.create({
  sheet: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: 20, gap: 16 },
  connection: { width: '100%', maxWidth: 400, alignSelf: 'center', paddingHorizontal: 20, paddingBottom: 20 },
  text: { textAlign: 'center' },
  status: { alignItems: 'center', justifyContent: 'center' },
  spinner: { height: 65 },
  animation: { flex: 1, width: 200 },
  buttons: { gap: 8 },
});
