import { lazy, Suspense, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { SignatureViewRef } from 'react-native-signature-canvas';
import type { SignaturePadProps } from './SignaturePadProps';

// A page in a web view, whose parts the app starts sooner without.
const SignatureCanvas = lazy(() => import('react-native-signature-canvas'));

/** A pad that fills its place. */
export function SignaturePad({
  ref,
  backgroundImage,
  description,
  rotated = false,
  onConfirm,
  onStrokeBegin,
  onStrokeEnd,
}: SignaturePadProps) {
  const canvas = useRef<SignatureViewRef>(null);
  useImperativeHandle(ref, () => ({
    confirm: () => canvas.current?.readSignature(),
    clear: () => canvas.current?.clearSignature(),
  }));

  return (
    // Screen readers find no pad in the web view, and hand a stroke on only to what they have found.
    <View accessible aria-label={`${description}. Double-tap and hold, then draw.`} style={{ flex: 1 }}>
      <Suspense>
        <SignatureCanvas
          ref={canvas}
          bgSrc={backgroundImage}
          descriptionText={description}
          trimWhitespace
          rotated={rotated}
          // Else a page that scrolls takes the stroke on Android.
          nestedScrollEnabled
          onOK={onConfirm}
          onBegin={onStrokeBegin}
          onEnd={onStrokeEnd}
          webStyle={PAGE_STYLE}
          webviewContainerStyle={{ opacity: 0.95, overflow: 'hidden' }}
          style={rotated && { transform: [{ rotate: '180deg' }] }}
        />
      </Suspense>
    </View>
  );
}

const PAGE_STYLE = `
  .m-signature-pad { margin: 0; border: none; box-shadow: none; }
  .m-signature-pad--body { border: none; }
  .m-signature-pad--body img:first-child { width: 100%; height: 100%; }
  .m-signature-pad--footer { display: none; }
`;
