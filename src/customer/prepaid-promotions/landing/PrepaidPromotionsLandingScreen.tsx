import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { PrepaidPromotionHistoryList } from '@/customer/prepaid-promotions/history/PrepaidPromotionHistoryList';
import { UnredeemedPrepaidPromotionsTab } from '@/customer/prepaid-promotions/redemption/UnredeemedPrepaidPromotionsTab';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { EPrepaidPromotionScreen } from '@/customer/routes/PrepaidPromotionsParamList';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { getPromotionKey, type PrepaidPromotion } from '@/features/prepaid-promotions/PrepaidPromotion';
import { usePrepaidPromotionContext } from '@/features/prepaid-promotions/PrepaidPromotionContext';
import { PrepaidPromotionProvider } from '@/features/prepaid-promotions/PrepaidPromotionProvider';
import { ZudTabOld, ZudTabPanelOld, ZudTabPanelsOld, ZudTabsOld } from '@/ui';
import { PrepaidPromotionsTab } from './PrepaidPromotionsTab';
import { PrepaidPromotionsTabLayout } from './PrepaidPromotionsTabLayout';

type LandingTab = 'promotions' | 'unredeemed' | 'history';

/** What is on sale, what the customer has yet to use, and what they have bought. */
export function PrepaidPromotionsLandingScreen() {
  return (
    // With a choice of the kind of its own: the screens after this one show promotions of every kind.
    <PrepaidPromotionProvider>
      <LandingTabs />
    </PrepaidPromotionProvider>
  );
}

function LandingTabs() {
  const { isFleetPayPerWash } = useAccountData();
  const [tab, setTab] = useState<LandingTab>(isFleetPayPerWash ? 'unredeemed' : 'promotions');
  const { promotions, promotionType, togglePromotionType, loading, retry } = usePrepaidPromotionContext();
  const navigation = useRootNavigation();

  const viewPromotionDetail = (promotion: PrepaidPromotion) =>
    navigation.navigate(ERootScreens.PrepaidWashesRoot, {
      screen: EPrepaidPromotionScreen.PromotionDetail,
      params: { ...getPromotionKey(promotion), promotionName: promotion.prepaidPromotionDetail.name },
    });

  return (
    <View style={styles.screen}>
      <ZudTabsOld value={tab} onChange={setTab} color="accent">
        <ZudTabOld value="promotions" label="Promotions" hide={isFleetPayPerWash} />
        <ZudTabOld value="unredeemed" label="Unredeemed" />
        <ZudTabOld value="history" label="History" />
      </ZudTabsOld>
      <ZudTabPanelsOld value={tab}>
        <ZudTabPanelOld value="promotions" style={styles.panel}>
          <PrepaidPromotionsTab
            promotions={promotions}
            promotionType={promotionType}
            togglePromotionType={togglePromotionType}
            loading={loading}
            retry={retry}
            openLoadFromCode={() =>
              navigation.navigate(ERootScreens.PrepaidWashesRoot, { screen: EPrepaidPromotionScreen.LoadFromCode })
            }
            viewPromotionDetail={viewPromotionDetail}
          />
        </ZudTabPanelOld>
        <ZudTabPanelOld value="unredeemed" style={styles.panel}>
          <UnredeemedPrepaidPromotionsTab />
        </ZudTabPanelOld>
        <ZudTabPanelOld value="history" style={styles.panel}>
          <PrepaidPromotionsHistoryTab />
        </ZudTabPanelOld>
      </ZudTabPanelsOld>
    </View>
  );
}

function PrepaidPromotionsHistoryTab() {
  return (
    <PrepaidPromotionsTabLayout style={{ gap: 0 }}>
      <PrepaidPromotionHistoryList />
    </PrepaidPromotionsTabLayout>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, panel: { flex: 1 } });
