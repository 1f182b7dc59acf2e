import { useState } from 'react';
import { View } from 'react-native';
import { TEST_IDS } from '@/core';
import { EkHeader, useOneAtATime, ZudButtonWide, ZudKeyboardAwareScrollView, ZudTextInput } from '@/ui';
import { EOCRScanScreens, useOCRScanFlowContext } from './OCRScanFlowContext';
import { OCRScanLookupIconButton } from './OCRScanLookupIconButton';

export interface OCRScanManualEntryProps {
  /** A typed value has to match one of them. */
  regExpArray: RegExp[];
  executeActionButtonText?: string;
}

export function OCRScanManualEntry({ regExpArray, executeActionButtonText = 'Search' }: OCRScanManualEntryProps) {
  const { itemName, manualEntryScreenConfig, scannedValue, ocrScanNavigate, executeOnValueScanned } =
    useOCRScanFlowContext();
  const [value, setValue] = useState(scannedValue ?? '');
  const { isBusy, run } = useOneAtATime();

  const isValid = regExpArray.some(pattern => pattern.test(value));
  const canSubmit = Boolean(value) && isValid && !isBusy;
  const submit = () => run(() => executeOnValueScanned(value));

  return (
    <ZudKeyboardAwareScrollView keyboardVerticalOffset={120}>
      <EkHeader mainText={manualEntryScreenConfig?.headerText} subText={manualEntryScreenConfig?.subHeaderText} />
      <View
        testID={TEST_IDS.OCRScanManualEntry_View_Ancestor}
        style={{ width: '80%', maxWidth: 500, alignSelf: 'center', paddingVertical: 16, gap: 8 }}
      >
        <OCRScanLookupIconButton
          disabled={isBusy}
          onClick={() => ocrScanNavigate(EOCRScanScreens.Scan)}
          styles={{ alignSelf: 'flex-end' }}
        />
        <ZudTextInput
          testID={TEST_IDS.OCRScanManualEntry_TextInput}
          label={itemName}
          placeholder={itemName}
          value={value}
          onChangeText={setValue}
          formatValue={text => text.toUpperCase()}
          autoCapitalize="characters"
          isError={!isValid}
          helperText={isValid ? undefined : `Invalid ${itemName}`}
          disabled={isBusy}
          handleInputSubmit={() => canSubmit && submit()}
        />
        <ZudButtonWide
          testID={TEST_IDS.OCRScanManualEntry_EkButton_SearchProceed}
          label={executeActionButtonText}
          disabled={!canSubmit}
          loading={isBusy}
          onPress={submit}
        />
      </View>
    </ZudKeyboardAwareScrollView>
  );
}
