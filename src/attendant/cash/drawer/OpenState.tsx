import { CashActions } from '@/attendant/cash/CashActions';
import { useGetDeviceType, ZudCard, ZudContainer, ZudScrollContainer, ZudText } from '@/ui';
import { CashDrawerOpeningBalanceCard } from './CashDrawerOpeningBalanceCard';
import type { CashDrawerDetails } from './drawerDetails';
import { TransactionTotalCard } from './TransactionTotalCard';
import type { DrawerProcedure } from './useDrawerProcedures';

export interface OpenStateProps {
  drawer: Extract<CashDrawerDetails, { isOpen: true }>;
  acceptsCoins: boolean;
  begin: (procedure: DrawerProcedure) => void;
  refreshControl: { refreshing: boolean; onRefresh: () => void };
}

export function OpenState({ drawer, acceptsCoins, begin, refreshControl }: OpenStateProps) {
  const { isTablet } = useGetDeviceType();

  return (
    <ZudContainer flex={1}>
      <ZudScrollContainer tabIndex={0} refreshControl={refreshControl} padding={4} gap={4}>
        <ZudCard padding={4} gap={1}>
          <ZudText.BodyMd color="info">Status</ZudText.BodyMd>
          <ZudText.BodyXxl color="successDark" fontWeight="bold">
            Open
          </ZudText.BodyXxl>
        </ZudCard>
        <ZudContainer columnsConfig={{ numColumns: isTablet ? 2 : 1 }} gap={4}>
          <CashDrawerOpeningBalanceCard
            balanceInCents={drawer.openingBalanceInCents}
            denominationCounts={drawer.openingBalanceDenominationCounts}
            acceptsCoins={acceptsCoins}
          />
          <TransactionTotalCard transactions={drawer.transactions} />
        </ZudContainer>
      </ZudScrollContainer>
      <CashActions
        actions={DRAWER_ACTIONS.map(({ procedure, ...action }) => ({ ...action, onPress: () => begin(procedure) }))}
      />
    </ZudContainer>
  );
}

const DRAWER_ACTIONS: { label: string; icon: string; procedure: DrawerProcedure }[] = [
  { label: 'Deposit Cash', icon: 'cash-plus', procedure: 'deposit' },
  { label: 'Withdraw Cash', icon: 'cash-minus', procedure: 'withdraw' },
  { label: 'Make Change', icon: 'cash-multiple', procedure: 'makeChange' },
  { label: 'Cash Reconciliation', icon: 'scale-balance', procedure: 'reconcile' },
  { label: 'Close Drawer', icon: 'cash-register', procedure: 'close' },
];
