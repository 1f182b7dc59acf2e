import type { BarcodeScannerSettings } from '@/sdk/camera';

export const QR_CODE_SCAN_SETTINGS: BarcodeScannerSettings = { barcodeTypes: ['qr'] };

export const CODE_128_AND_QR_SCAN_SETTINGS: BarcodeScannerSettings = { barcodeTypes: ['qr', 'code128'] };

export const ALL_BAR_CODE_SETTINGS: BarcodeScannerSettings = {
  barcodeTypes: [
    'qr',
    'aztec',
    'codabar',
    'code39',
    'code93',
    'code128',
    'datamatrix',
    'ean13',
    'ean8',
    'itf14',
    'pdf417',
    'upc_a',
    'upc_e',
  ],
};
