import type { BarcodeType } from 'expo-camera';
import type { PropsWithChildren, Ref } from 'react';

export type BarcodeScannerSettings = { barcodeTypes: BarcodeType[] };

/** The children are drawn over the live picture. */
export type ScanningCameraProps = PropsWithChildren<{
  barcodeScannerSettings: BarcodeScannerSettings;
  /** The camera focuses once whenever this goes on. */
  autofocus: boolean;
  onReady: () => void;
  onMountError: (error: Error) => void;
  /** Gets the text of each code that the camera sees, several times a second while it sees it. */
  onScan: (text: string) => void;
}>;

export type PhotoCameraProps = {
  ref?: Ref<PhotoCameraHandle>;
  torch: boolean;
  onMountError: (error: Error) => void;
};

export type PhotoCameraHandle = {
  /** With a quality between 0 and 1 the picture is smaller and sooner there. */
  takePhoto: (quality?: number) => Promise<TakenPhoto>;
};

export type Photo = {
  /** The address of the picture on the device. */
  path: string;
};

export type TakenPhoto = Photo & { dataUrl: string };
