import { ErrorUtility, useLatestRequest, useOnChange } from '@/core';
import { CodeScanDottedOverlay, useCapturePhoto, ZudButtonWide, ZudPhotoCamera } from '@/ui';
import { BlurredCameraOverlay } from './BlurredCameraOverlay';
import { useOCRScanFlowContext } from './OCRScanFlowContext';
import type { ScanCameraProps } from './OCRScanRouter';
import { useOCR } from './useOCR';

/** Once told to, takes photos until the server finds a plate on one. */
export function ZudOcrScanImage(props: ScanCameraProps) {
  const { scanning, setScanning } = useOCRScanFlowContext();
  const { cameraRef, capturePhoto } = useCapturePhoto();

  return (
    <ZudPhotoCamera
      {...props}
      cameraRef={cameraRef}
      cameraContent={
        scanning ? (
          <PlateSearch takePhoto={capturePhoto} />
        ) : (
          <BlurredCameraOverlay>
            <ZudButtonWide
              size="sm"
              label="Start Scan"
              buttonStyles={{ maxWidth: '40%' }}
              onPress={() => setScanning(true)}
            />
          </BlurredCameraOverlay>
        )
      }
    />
  );
}

/** Stands over the live picture, and so begins when there is a camera and ends with it. */
function PlateSearch({ takePhoto }: { takePhoto: () => Promise<string | undefined> }) {
  const { scanType, onOCRScan, onMaxScanAttempts } = useOCRScanFlowContext();
  const { recognizePhoto } = useOCR(scanType);
  const requests = useLatestRequest();

  useOnChange(async () => {
    const isWanted = requests.begin();
    const plate = await findPlate(async () => {
      const photo = await takePhoto();
      return photo && recognizePhoto(photo);
    }, isWanted);
    if (!isWanted()) return;
    if (plate) onOCRScan(plate);
    else onMaxScanAttempts();
  }, []);

  return <CodeScanDottedOverlay size="ocr" />;
}

/** A photo that could not be taken or read counts as one without a plate. */
async function findPlate(readPhoto: () => Promise<string | null | undefined>, isWanted: () => boolean) {
  for (let attempt = 0; attempt < MAX_SCAN_ATTEMPTS && isWanted(); attempt++) {
    const plate = await ErrorUtility.watchError(readPhoto).catch(() => null);
    if (plate) return plate;
  }
  return null;
}

const MAX_SCAN_ATTEMPTS = 5;
