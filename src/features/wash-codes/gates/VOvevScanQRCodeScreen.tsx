import { useRef, useState } from 'react';
import { View } from 'react-native';
import { EConfigurableText } from '@/common';
import { ErrorUtility, useConfigurableText, useModal } from '@/core';
import { useUserActivity } from '@/features/activity/useUserActivity';
import type { WashCode } from '@/features/activity/WashCode';
import type { AddOn } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { useRouteParams } from '@/features/navigation/useRouteParams';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import type { CodeScreenParams } from '@/features/wash-checkout/CodeScreenParams';
import { readNumber, readScannedLink } from '@/features/wash-codes/readScannedLink';
import { useKeepCode } from '@/features/wash-codes/useKeepCode';
import { CODE_128_AND_QR_SCAN_SETTINGS, CodeScanDottedOverlay, EkRichText, ZudScanCameraWithContainer } from '@/ui';

/** What its route is given. */
export type GateScanParams = Pick<CodeScreenParams, 'code' | 'addOns' | 'services' | 'userActivityId'> & {
  receiptUrl?: string | null;
  /** The code is among the past washes, and can be opened there again. */
  isFromHistory?: boolean;
};

/** What the code screen goes on with once a gate has the code. */
export interface GateScanOutcome {
  code: WashCode;
  addOns: AddOn[];
  services?: string[];
  receiptUrl?: string | null;
  userActivityId?: string | null;
  tipAmount: number;
}

/** For sites whose gate shows a code itself: the customer scans that, and the gate gets theirs. */
export function VOvevScanQRCodeScreen({ onComplete }: { onComplete: (outcome: GateScanOutcome) => unknown }) {
  const {
    code,
    addOns,
    services,
    receiptUrl,
    userActivityId,
    isFromHistory = false,
  } = useRouteParams<GateScanParams>();
  const text = useConfigurableText();
  const { isVisible, showError } = useModal();
  const { sendToVOvevAndComplete } = useUserActivity();
  const [isTaken, setIsTaken] = useState(false);
  // A scan may come before the camera is gone.
  const wasTaken = useRef(false);
  useKeepCode(!isFromHistory);

  const handleScan = async (scannedText: string) => {
    if (wasTaken.current) {
      ErrorUtility.captureError('I Wash handle scan already in progress');
      return;
    }
    if (!code) return;

    const parameters = readScannedLink(scannedText);
    const sitecode = parameters.get('sitecode');
    const gate = readNumber(parameters, 'gate');
    if (!sitecode || gate === undefined) {
      showError(text(EConfigurableText.VOvevScanQrWrongCode, 'This is not the code of a gate.'));
      return;
    }

    // A failed request is reported. To the customer it is a gate that stays closed.
    const answer = await sendToVOvevAndComplete(code.external_id__c, sitecode, gate).catch(() => undefined);
    if (answer?.success !== true) {
      showError(text(EConfigurableText.VOvevScanQrError, 'The gate did not open. Please try again.'));
      return;
    }
    wasTaken.current = true;
    setIsTaken(true);
    onComplete({ code, addOns: addOns ?? [], services, receiptUrl, userActivityId, tipAmount: 0 });
  };

  return (
    <View style={{ flex: 1, alignItems: 'center', gap: 16, paddingVertical: 16 }}>
      <View style={{ width: '100%', paddingHorizontal: 16 }}>
        <EkRichText html={text(EConfigurableText.VOvevScanQrInstructions)} />
      </View>
      <View style={{ flex: 1, width: '100%' }}>
        {!isVisible && !isTaken && (
          <ZudScanCameraWithContainer
            cameraPreviewHeightOverride="80%"
            barcodeScannerSettings={CODE_128_AND_QR_SCAN_SETTINGS}
            permissionsDeniedMessage="Allow access in app settings to scan QR and Bar code"
            onDataScanned={handleScan}
            cameraContent={<CodeScanDottedOverlay size="smallQr" />}
          />
        )}
      </View>
      <NeedAssistanceComponent />
    </View>
  );
}
