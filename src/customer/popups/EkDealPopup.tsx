import { StyleSheet, View } from 'react-native';
import { EDealType } from '@/common';
import { DevLogger, TEST_IDS } from '@/core';
import { openDeal } from '@/customer/links/openDeal';
import type { RootNavigation } from '@/customer/links/useInAppLink';
import type { Deal } from '@/features/deals/Deal';
import { PopupCover } from '@/features/popups/PopupCover';
import { EkModal, EkText, EkTitle, ZudButton } from '@/ui';
import { openPayPerWash, openPlanSignUp, reportNoNavigation } from './openPromotion';

interface EkDealPopupProps {
  visible: boolean;
  onClose: () => void;
  deal?: Deal | null;
  rootNav?: RootNavigation;
  /** "View" unless given. A deal for a plan has a label of its own. */
  buttonLabel?: string | null;
}

export function EkDealPopup({ visible, onClose, deal, rootNav, buttonLabel }: EkDealPopupProps) {
  const label = deal?.deal_type__c === EDealType.SubscriptionPromotion ? deal.link_action_label__c : buttonLabel;

  const viewDeal = () => {
    onClose();
    if (deal) follow(deal, rootNav);
    else DevLogger.error('No deal was provided for deal popup');
  };

  return (
    <EkModal
      visible={visible}
      onDismiss={onClose}
      onClose={onClose}
      modalStyles={styles.box}
      accessibilityLabel={deal?.name}
    >
      {deal && (
        <View testID={TEST_IDS.DealPopup_View_Ancestor}>
          <DealCover deal={deal} />
          <View style={styles.content}>
            <EkTitle testID={TEST_IDS.DealPopup_EkTitle_DealName} accessibilityRole="header">
              {deal.name}
            </EkTitle>
            {deal.headline__c ? (
              <EkText testID={TEST_IDS.DealPopup_EkText_DealHeadline}>{deal.headline__c}</EkText>
            ) : null}
            <View testID={TEST_IDS.DealPopup_View_BtnContainer} style={styles.buttons}>
              <ZudButton
                testID={TEST_IDS.DealPopup_EkFlexButton_ViewPromo}
                buttonType="filled"
                colorType="accent"
                fullWidth
                label={label || 'View'}
                onPress={viewDeal}
              />
              <ZudButton
                testID={TEST_IDS.DealPopup_EkFlexButton_Close}
                buttonType="outlined"
                colorType="accent"
                fullWidth
                label="Close"
                onPress={onClose}
              />
            </View>
          </View>
        </View>
      )}
    </EkModal>
  );
}

function DealCover({ deal }: { deal: Deal }) {
  const uri = deal.square_image_url__c || deal.image_url__c;
  return uri ? <PopupCover testID={TEST_IDS.DealPopup_CoverImage} uri={uri} /> : null;
}

function follow(deal: Deal, navigation?: RootNavigation) {
  const { deal_type__c, deal_code__c } = deal;
  if (deal_type__c === EDealType.SubscriptionPromotion) return openPlanSignUp(navigation, deal_code__c);
  if (deal_type__c === EDealType.WashPromotion) return openPayPerWash(navigation, deal_code__c);
  if (!navigation) return reportNoNavigation();
  openDeal(navigation, deal);
}

const styles = StyleSheet.create({
  box: { padding: 0 },
  content: { padding: 20, gap: 8 },
  buttons: { gap: 12, marginTop: 12 },
});
