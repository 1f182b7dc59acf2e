import { EEndpointType, useApi } from '@/core';
import { EScanType } from './EScanType';
import { toRfidNumber } from './toRfidNumber';

/** Reads what a camera has seen. Photos are read by the server, which answers staff alone. */
export function useOCR(scanType: EScanType) {
  const { post } = useApi(EEndpointType.Attendant, 'ocr');

  /** The plate on a photo, given as a data URL. */
  const recognizePhoto = async (photo: string) => {
    if (scanType !== EScanType.LicensePlate) return undefined;
    const plates = await post<string[] | undefined>('recognize-plate', { base64Image: photo });
    return plates?.[0] ?? null;
  };

  /** All that the server finds out about the vehicle on an uploaded picture. */
  const processWithPlateRecognizer = (imageUrl: string) =>
    post<PlateRecognition>('process-image-with-plate-recognizer', { imageUrl });

  return { recognizePhoto, recognizeBarcode: READ_BARCODE[scanType], processWithPlateRecognizer };
}

export type PlateRecognition = { results?: unknown[] | null } & Record<string, unknown>;

/** The number in a bar code's text, or none where the text is something else. */
const READ_BARCODE: Record<EScanType, (text: string) => string | undefined> = {
  [EScanType.RFID]: toRfidNumber,
  [EScanType.VIN]: text => text,
  [EScanType.LicensePlate]: () => undefined,
};
