import type { ReconciliationTexts } from '@/attendant/cash/steps/ReconciliationModal';

export const CLOSING_TEXTS: ReconciliationTexts = {
  title: 'Closing Procedure - Cash Drawer',
  count: {
    header: 'Step 1: Physical Count',
    body: 'Count and enter the actual quantity of each denomination currently in the cash drawer.',
  },
  variance: {
    header: 'Step 2: Variance Analysis',
    body: 'Review the variance summary and provide notes for any discrepancies found.',
  },
  transfer: {
    nextLabel: 'Next: Transfer to Safe',
    noteCard: {
      header: 'Step 3: Transfer to Safe',
      body: 'Select the quantities of each denomination to transfer to the digital safe for security.',
    },
    title: 'Select Cash to Transfer to Safe',
    buttonLabel: 'Transfer All to Safe',
    totalAmountLabel: 'Total Transfer to Safe',
  },
  reviewLabel: 'Next: Final Review',
  review: {
    header: 'Step 4: Final Review',
    body: 'Review the closing summary before completing the cash drawer closing procedure.',
  },
  ready: {
    header: 'Ready to Close',
    body: 'Confirming will complete the cash drawer closing procedure and update all records.',
  },
  confirm: { label: 'Complete & Close Drawer' },
  confirmingLabel: 'Closing...',
};

export const RECONCILIATION_TEXTS: ReconciliationTexts = {
  title: 'Cash Reconciliation - Cash Drawer',
  count: {
    header: 'Step 1 - Physical Count:',
    body: 'Count and enter the actual quantity of each denomination currently in the cash drawer.',
  },
  variance: {
    header: 'Step 2 - Variance Analysis:',
    body: 'Review the variance between expected and counted amounts. Provide notes for any discrepancies.',
  },
  reviewLabel: 'Next: Final Review',
  review: {
    header: 'Step 3 - Final Review:',
    body: 'Review the reconciliation summary and confirm to update the cash drawer records with the actual counts.',
  },
  ready: {
    header: 'Ready to Update Records',
    body: 'Confirming will update the cash drawer records with the actual counted amounts and log this reconciliation.',
  },
  confirm: { label: 'Confirm & Submit Reconciliation', iconLeft: 'check' },
};
