import { useAttendantWizardNavHelpers } from '@/attendant/acting-for/useAttendantWizardNavHelpers';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { EConfigurableText } from '@/common';
import { useConfigurableText, wait } from '@/core';
import type { SearchedPlanParams } from '@/features/legacy-migration/search/SearchedPlanParams';
import { EScanType } from '@/features/vehicle-capture/EScanType';
import { OcrScanScreen, type OcrScanScreenProps } from '@/features/vehicle-capture/OcrScanScreen';

type AttendantWizardOCRScanProps = Pick<
  OcrScanScreenProps<string>,
  'scanType' | 'itemName' | 'regExpArray' | 'scanScreenConfigRaw' | 'leaveOCRScanFlowText' | 'onOCRScanned'
> & {
  /** What the value is, for the lookup of plans that it's handed to. */
  toSearch: (value: string) => SearchedPlanParams;
};

/** Reads what an earlier plan is looked for by. Whoever would rather type it does so where they came from. */
export function AttendantWizardOCRScan({ toSearch, ...scan }: AttendantWizardOCRScanProps) {
  const text = useConfigurableText();
  const navigation = useAttendantWizardNavigation();
  const { goToMigrateMemberLookup, goBack } = useAttendantWizardNavHelpers();
  const tagName = text(EConfigurableText.RfidTag, 'RFID Tag Number');

  return (
    <OcrScanScreen<string>
      {...scan}
      manualEntryScreenConfig={{}}
      goToManualEntryOverride={goBack}
      onLeaveOCRScanFlow={goBack}
      lookingUpScreenMessage="Looking up vehicle..."
      identifiedScreenMessage={
        scan.scanType === EScanType.LicensePlate
          ? 'Successfully identified license plate'
          : `Successfuly identified ${tagName}`
      }
      afterOCRScanned={async ({ success, data }) => {
        if (!success || !data) return;
        await wait(READING_TIME_MS);
        // Staff may have left meanwhile.
        if (navigation.isFocused()) goToMigrateMemberLookup(toSearch(data));
      }}
    />
  );
}

const READING_TIME_MS = 1500;
