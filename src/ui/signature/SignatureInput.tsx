import { useRef, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { ErrorUtility, TEST_IDS } from '@/core';
import { SignaturePad, type SignaturePadHandle } from '@/sdk/signature';
import { ZudButtonWide } from '@/ui/buttons/ZudButtonWide';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { signatureImage } from './signatureImage';

type SignatureInputProps = {
  /**
   * Gets the signature as a data URL, once. When it fails, or answers `false`, the signature wasn't accepted and can be
   * given again.
   */
  onCaptured: (signature: string) => unknown;
  onCancel?: () => void;
  acceptButtonText?: string;
  /** Callers keep the page from scrolling between the begin and the end of a stroke. */
  onSignatureBegin?: () => void;
  onSignatureEnd?: () => void;
  /** Larger, and turned for someone who signs from the side of the phone. */
  rotated?: boolean;
  testID?: string;
};

export function SignatureInput({
  onCaptured,
  onCancel,
  acceptButtonText = 'Confirm',
  onSignatureBegin,
  onSignatureEnd,
  rotated = false,
  testID = TEST_IDS.SignatureInput_View_Ancestor,
}: SignatureInputProps) {
  const { height } = useGetDeviceType();
  const pad = useRef<SignaturePadHandle>(null);
  const isCaptured = useRef(false);
  const [isSigned, setIsSigned] = useState(false);
  const [isHandingOver, setIsHandingOver] = useState(false);

  const handOver = async (signature: string) => {
    if (isCaptured.current) return;
    isCaptured.current = true;
    setIsHandingOver(true);
    try {
      isCaptured.current = (await onCaptured(signature)) !== false;
    } catch (error) {
      isCaptured.current = false;
      ErrorUtility.captureError(error);
    }
    setIsHandingOver(false);
  };

  // Side by side, unless the words are too long for that.
  const place: ViewStyle = { flexGrow: 1, minWidth: onCancel ? '30%' : '48%', maxWidth: '100%' };

  return (
    <View testID={testID} style={{ width: '100%', gap: 10 }}>
      <View testID={TEST_IDS.SignatureInput_View_Container} style={{ height: (rotated ? 0.6 : 0.3) * height }}>
        <SignaturePad
          ref={pad}
          backgroundImage={signatureImage}
          description="Signature"
          rotated={rotated}
          onConfirm={handOver}
          onStrokeBegin={() => {
            setIsSigned(true);
            onSignatureBegin?.();
          }}
          onStrokeEnd={onSignatureEnd}
        />
      </View>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        {onCancel && (
          <View style={place}>
            <ZudButtonWide
              {...OUTLINED}
              testID={TEST_IDS.SignatureInput_EkButton_Cancel}
              label="Cancel"
              onPress={onCancel}
            />
          </View>
        )}
        <View style={place}>
          <ZudButtonWide
            {...OUTLINED}
            testID={TEST_IDS.SignatureInput_EkButton_Clear}
            label="Clear"
            onPress={() => {
              pad.current?.clear();
              setIsSigned(false);
            }}
          />
        </View>
        <View style={place}>
          <ZudButtonWide
            testID={TEST_IDS.SignatureInput_EkButton_Confirm}
            size="sm"
            label={acceptButtonText}
            loading={isHandingOver}
            disabled={!isSigned || isHandingOver}
            onPress={() => pad.current?.confirm()}
          />
        </View>
      </View>
    </View>
  );
}

const OUTLINED = { size: 'sm', buttonType: 'outlined', colorType: 'primary' } as const;
