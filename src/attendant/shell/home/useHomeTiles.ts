import { useServed } from '@/attendant/acting-for/ServedContext';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useGetMerchandiseAtLocation } from '@/attendant/products/useGetMerchandiseAtLocation';
import { EAttendantAppScreen } from '@/attendant/routes/EAttendantAppScreen';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantAppNavigation } from '@/attendant/routes/useAttendantNavigation';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { useShowAutomatedVehicleDetection } from '@/attendant/sessions/useShowAutomatedVehicleDetection';
import { useHasReportsAccess } from '@/attendant/site-tools/reports/useHasReportsAccess';
import { EConfigurableText, EIntegrationKeys } from '@/common';
import {
  useBrandingContext,
  useConfigurableText,
  useHasAttendantModeMaintenancePermissions,
  useHasAttendantPermissions,
  useHasCashManagementPermissions,
  useIsAdmin,
  useUserImpersonation,
} from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useCurrentLocationIntegration } from '@/features/locations/useCurrentLocationIntegration';

export interface HomeTile {
  label: string;
  icon: string;
  action: () => void;
}

/** What staff can do at their site, as their role, the site and the tenant allow. */
export function useHomeTiles() {
  const configuration = useBrandingContext().attendantModeConfiguration;
  const { currentLocation: site } = useLocationContext();
  const isAdmin = useIsAdmin();
  const isAttendant = useHasAttendantPermissions();
  const mayMaintain = useHasAttendantModeMaintenancePermissions();
  const mayManageCash = useHasCashManagementPermissions();
  const { canImpersonateUser: mayServe } = useUserImpersonation();
  const hasBoards = useShowAutomatedVehicleDetection();
  const hasOwnPointOfSale = useCurrentLocationIntegration().currentPosIntegrationKey === EIntegrationKeys.ZUD;
  const { merchandise, loading: loadingMerchandise } = useGetMerchandiseAtLocation();
  const { hasAccess: hasReports, loading: loadingReports } = useHasReportsAccess();
  const tiles = useAllTiles();

  const hasWizard = !!configuration?.show_attendant_mode_wizard_on_attendant_home;
  const isOffered: Record<keyof typeof tiles, boolean> = {
    lookup: mayServe && !!configuration?.show_lookup_user,
    scoreCard: !!configuration?.show_scorecard_on_attendant_home,
    products: mayServe && !!merchandise?.length,
    sessions: mayServe && hasBoards && hasWizard,
    interior: mayServe && !!site?.offers_interior_services,
    wizard: mayServe && hasWizard,
    gates: hasOwnPointOfSale,
    scanCode: mayServe && !hasOwnPointOfSale && !!configuration?.show_scan_app_code_button_on_attendant_home,
    giftCards: mayServe && !!configuration?.allow_gift_card_sales,
    washBooks: mayServe && !!site?.allow_physical_wash_book_sales,
    prepaidPlans: mayServe && !!configuration?.allow_prepaid_plan_sales,
    cash: mayManageCash && !!site?.accept_cash,
    reports: hasReports && !loadingReports && (isAdmin || !!site),
    maintenance: hasOwnPointOfSale && mayMaintain,
  };

  const getNames = (): (keyof typeof tiles)[] => {
    if (!site && isAdmin) return ['lookup', 'reports'];
    if (!site?.attendant_mode_sales_enabled && !isAdmin) return ['lookup'];
    if (isAttendant || !isOffered.maintenance) return Object.keys(tiles) as (keyof typeof tiles)[];
    return ['maintenance'];
  };

  return {
    tiles: getNames()
      .filter(name => isOffered[name])
      .map(name => tiles[name]),
    loading: loadingMerchandise || loadingReports,
  };
}

/** In their order on the screen. */
function useAllTiles() {
  const text = useConfigurableText();
  const navigation = useAttendantAppNavigation();
  const { serveNextGuest } = useUserContextAttendantApp();
  const { serveNobody } = useServed();
  const openInWizard = useOpenInWizard();

  /** For whoever stands at the counter. */
  const forGuest = (action: () => void) => () => {
    serveNextGuest();
    action();
  };

  const { AttendantScoreCard, GateOverrides, ScanCodeScreen, GiftCards, CashManagement, Reports, Maintenance } =
    EAttendantAppScreen;

  return {
    lookup: {
      label: text(EConfigurableText.AttendantModeLookupButton, 'Look Up Existing Customer'),
      icon: 'magnify',
      action() {
        // Whoever is found has nothing to do with the car before.
        serveNobody();
        openInWizard(EAttendantWizardScreens.MemberLookup, { memberEmail: '' });
      },
    },
    scoreCard: {
      label: text(EConfigurableText.AttendantScorecard, 'Daily Scorecard'),
      icon: 'clipboard-pulse-outline',
      action: () => navigation.navigate(AttendantScoreCard),
    },
    products: {
      label: 'Product Sales',
      icon: 'cart-outline',
      action: forGuest(() => openInWizard(EAttendantWizardScreens.MerchandiseSales)),
    },
    sessions: {
      label: text(EConfigurableText.AttendantAppSessionManagementButton, 'Session Management'),
      icon: 'car-cog',
      action: () => openInWizard(EAttendantWizardScreens.AutomatedVehicleDetection),
    },
    interior: {
      label: 'Interior Services',
      icon: 'vacuum-outline',
      action: () => openInWizard(EAttendantWizardScreens.InteriorServices),
    },
    wizard: {
      label: text(EConfigurableText.AttendantWizardHomeButton, 'Attendant Wizard'),
      icon: 'magic-staff',
      action: () =>
        openInWizard(EAttendantWizardScreens.Home, { washCompleteData: undefined, showSessionStatusPicker: false }),
    },
    gates: {
      label: 'Gate Overrides',
      icon: 'boom-gate-alert-outline',
      action: () => navigation.navigate(GateOverrides),
    },
    scanCode: {
      label: 'Scan App Code',
      icon: 'qrcode-scan',
      action: forGuest(() => navigation.navigate(ScanCodeScreen, { tunnelSessionId: undefined })),
    },
    giftCards: {
      label: 'Gift Cards',
      icon: 'wallet-giftcard',
      action: forGuest(() => navigation.navigate(GiftCards, { screen: 'Home' })),
    },
    washBooks: {
      label: 'Wash Books',
      icon: 'cards-outline',
      action: forGuest(() => openInWizard(EAttendantWizardScreens.WashBooksSelectAction)),
    },
    prepaidPlans: {
      label: 'Prepaid Plans',
      icon: 'tag-outline',
      action: forGuest(() => openInWizard(EAttendantWizardScreens.PrepaidPlans)),
    },
    cash: {
      label: 'Cash Management',
      icon: 'currency-usd',
      action: () => navigation.navigate(CashManagement, { screen: 'CashManagement' }),
    },
    reports: {
      label: 'Reports',
      icon: 'chart-bar',
      action: () => navigation.navigate(Reports, { screen: 'AttendantReportsList' }),
    },
    maintenance: {
      label: 'Maintenance',
      icon: 'wrench',
      action: () => navigation.navigate(Maintenance, { screen: 'Maintenance' }),
    },
  } satisfies Record<string, HomeTile>;
}
