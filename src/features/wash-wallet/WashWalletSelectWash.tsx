import { View } from 'react-native';
import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText, useLoadingModal, useZudTheme } from '@/core';
import {
  EkList,
  EkRefreshControl,
  EkText,
  Icon,
  TopBar,
  ZudContainer,
  ZudDivider,
  ZudSpacer,
  ZudTabletSpacingContainer,
  ZudText,
} from '@/ui';
import type { WalletWash } from './useWashWalletEndpoints';
import { WashWalletWashCard } from './WashWalletWashCard';

interface WashWalletSelectWashProps {
  walletWashesByWashType?: WalletWash[] | null;
  loading: boolean;
  refreshing: boolean;
  refresh: () => unknown;
  selectWalletWash: (wash: WalletWash) => unknown;
  goToBalanceScreen: () => void;
}

/** Washes of one type to choose from, those that expire first on top. */
export function WashWalletSelectWash({
  walletWashesByWashType,
  loading,
  refreshing,
  refresh,
  selectWalletWash,
  goToBalanceScreen,
}: WashWalletSelectWashProps) {
  const { colors } = useZudTheme();
  useLoadingModal(loading, 'Loading washes...');
  if (loading) return null;

  return (
    <View testID={TEST_IDS.RwSelectUnusedWashScreen_View_Ancestor} style={{ flex: 1, backgroundColor: colors.surface }}>
      <TopBar
        height={50}
        backgroundColor={colors.primary}
        headerLeft={() => (
          <Icon
            testID={TEST_IDS.WizardHeaderRightClose_IconButton_Modal}
            name="arrow-left"
            accessibilityLabel="Go back"
            iconColor="white"
            onPress={goToBalanceScreen}
          />
        )}
        center={() => <ZudText.NavHeader color="white">Select Prepaid Washes</ZudText.NavHeader>}
        headerRight={() => <ZudSpacer width={24} />}
      />
      <Heading count={walletWashesByWashType?.length ?? 0} />
      <ZudDivider />
      <ZudTabletSpacingContainer
        testID={TEST_IDS.RwSelectUnusedWashScreen_View_Container}
        flex={1}
        paddingHorizontal={4}
      >
        <EkList
          items={sortByExpiration(walletWashesByWashType ?? [])}
          keyExtractor={({ remoteWashId, storedWashId }) =>
            remoteWashId ? `remote ${remoteWashId}` : `stored ${storedWashId}`
          }
          // The cards bring their own distance.
          separator={<ZudSpacer />}
          refreshControl={
            <EkRefreshControl
              testID={TEST_IDS.RwSelectUnusedWashScreen_RefreshControl}
              refreshing={refreshing}
              onRefresh={refresh}
            />
          }
        >
          {wash => <WashWalletWashCard prepaidWash={wash} onPress={selectWalletWash} />}
        </EkList>
      </ZudTabletSpacingContainer>
    </View>
  );
}

function Heading({ count }: { count: number }) {
  const { colors } = useZudTheme();
  const text = useConfigurableText();
  const info = text(
    EConfigurableText.RemoteWashUnredeemedWashesInfo,
    'You have [remoteWashCount] [remoteWashName] available!',
    'mayBeEmpty',
  );

  return (
    <ZudContainer backgroundColor="grayLighter" padding={4} gap={1}>
      <EkText.Bold role="heading" style={{ color: colors.black, lineHeight: 24, textAlign: 'center' }}>
        {info.replace('[remoteWashCount]', String(count)).replace('[remoteWashName]', count === 1 ? 'wash' : 'washes')}
      </EkText.Bold>
      <EkText style={{ color: colors.info, lineHeight: 20, textAlign: 'center' }}>
        {text(
          EConfigurableText.RemoteWashUnredeemedWashesSubheader,
          'Please select one of the available washes below.',
          'mayBeEmpty',
        )}
      </EkText>
    </ZudContainer>
  );
}

/** Washes that never expire come last. */
function sortByExpiration(washes: WalletWash[]) {
  const getTime = ({ expiration_date }: WalletWash) =>
    expiration_date ? new Date(expiration_date).getTime() : Number.MAX_SAFE_INTEGER;
  return washes.toSorted((one, other) => getTime(one) - getTime(other));
}
