import type { View } from 'react-native';
import { ErrorUtility } from '@/core';
import { printImage, type ReceiptPrinter } from '@/sdk/receipt-printer';
import { withPicture } from '@/sdk/view-capture';
import { cachePrinter, doubtCachedPrinter } from './cachedPrinter';

/** In points on the screen, and in dots on the paper. */
export const RECEIPT_WIDTH = 576;

/** The printer is taken again the next time. */
export async function printPaper(printer: ReceiptPrinter, paper: View) {
  const report = (error: unknown) => ErrorUtility.captureError(error);
  await withPicture(paper, imageUrl =>
    printImage(printer, { imageUrl, width: RECEIPT_WIDTH, onNotReleased: report }).catch(async error => {
      await doubtCachedPrinter().catch(report);
      throw error;
    }),
  );
  await cachePrinter(printer);
}
