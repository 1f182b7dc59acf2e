import type { NoteConfig } from '@/attendant/cash/steps/NoteConfig';
import type { TransferConfig } from '@/attendant/cash/steps/ReconcileDenominationTransfer';
import { EKioskReconciliationType } from '@/common';

export const KIOSK_STEP_NOTES = {
  count: {
    [EKioskReconciliationType.Full]: {
      header: 'Step 1: Physical Count',
      body: 'Count and enter the actual quantity of each bill denomination currently in the kiosk Cash Box and Replenishment Cassette. Ensure Recyclers are empty before proceeding.',
    },
    [EKioskReconciliationType.Partial]: {
      header: 'Step 1: Physical Count',
      body: 'Count and enter the actual quantity of each bill denomination currently in the kiosk Cash Box and Replenishment Cassette.',
    },
  } satisfies Record<EKioskReconciliationType, NoteConfig>,
  variance: {
    header: 'Step 2 - Variance Analysis',
    body: 'Review the variance between expected and counted amounts. If there is a discrepancy, please provide reconciliation notes explaining the difference.',
  },
  finalize: {
    header: 'Step 6 - Finalize',
    body: 'Review the reconciliation summary and confirm to complete the process.',
  },
};

export const KIOSK_TRANSFERS = {
  safe: {
    noteCard: {
      header: 'Step 3 - Transfer to Safe',
      body: "Specify bill counts to transfer from the kiosk to the digital safe. Use 'Transfer All' to skip remaining allocation steps.",
    },
    title: 'Select Bills to Transfer to Safe',
    buttonLabel: 'Transfer All Bills to Safe',
    totalAmountLabel: 'Total Transfer to Safe',
  },
  cassette: {
    noteCard: {
      header: 'Step 4 - Cassette Allocation',
      body: 'Enter the bill denomination quantities that will remain in the Replenishment Cassette. Available quantities are remaining after safe transfer.',
    },
    title: 'Select Bills for Replenishment Cassette',
    buttonLabel: 'Allocate All to Cassette',
    totalAmountLabel: 'Total Cassette Value',
  },
  cashbox: {
    noteCard: {
      header: 'Step 5 - Cashbox Allocation',
      body: 'Enter the bill denomination quantities that will remain in the Cashbox. Available quantities are remaining after safe transfer and cassette allocation.',
    },
    title: 'Select Bills for Cashbox',
    buttonLabel: 'Allocate All to Cashbox',
    totalAmountLabel: 'Total Cashbox Value',
  },
} satisfies Record<string, TransferConfig>;
