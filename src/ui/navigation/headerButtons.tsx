import { useIsFocused, useNavigation, useNavigationState } from '@react-navigation/native';
import type { ColorValue } from 'react-native';
import { TEST_IDS } from '@/core';
import { Icon } from '@/ui/icons/Icon';
import { useCloseWizard } from './useCloseWizard';

/** What a header tells its left button. */
type HeaderLeftProps = { canGoBack?: boolean };

/** A back arrow for stacks that can go back. */
export function getNavigationDefaultHeaderLeft(iconColor = 'white') {
  return ({ canGoBack }: HeaderLeftProps) => (canGoBack ? <BackArrow color={iconColor} /> : null);
}

/** A back arrow for a wizard past its first screen. The name is that of the wizard's route in the stack around it. */
export function getWizardHeaderLeft(wizardRouteName: string, iconColor = 'white') {
  return () => <WizardBackArrow wizardRouteName={wizardRouteName} color={iconColor} />;
}

/** Closes the whole wizard. */
export function EkWizardHeaderRight({ tintColor }: { tintColor?: ColorValue }) {
  return <CloseButton color={tintColor} onPress={useCloseWizard()} />;
}

/** The same in a colour of its own instead of the header's. */
export function getEkWizardHeaderRight(tintColor?: ColorValue) {
  return () => <EkWizardHeaderRight tintColor={tintColor} />;
}

export function AttendantModeWizardHeaderRight({ tintColor }: { tintColor?: ColorValue }) {
  const navigation = useNavigation();
  return <CloseButton color={tintColor} onPress={() => navigation.goBack()} />;
}

function WizardBackArrow({ wizardRouteName, color }: { wizardRouteName: string; color: string }) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  // The wizard's own state, which the stack around it only learns of later.
  const index = useNavigationState(state => state.index);
  const around = navigation.getParent()?.getState();
  const isInWizard = around?.routes[around.index]?.name === wizardRouteName;
  return isFocused && isInWizard && index > 0 ? <BackArrow color={color} /> : null;
}

function BackArrow({ color }: { color: string }) {
  const navigation = useNavigation();
  return (
    <HeaderButton
      testID={TEST_IDS.WizardHeaderLeft_IconButton}
      icon="arrow-left"
      label="Go back"
      color={color}
      onPress={() => navigation.goBack()}
    />
  );
}

function CloseButton({ color = 'white', onPress }: { color?: ColorValue; onPress: () => void }) {
  return (
    <HeaderButton
      testID={TEST_IDS.WizardHeaderRight_IconButton}
      icon="close"
      label="Close"
      color={color}
      onPress={onPress}
    />
  );
}

type HeaderButtonProps = { testID?: string; icon: string; label: string; color?: ColorValue; onPress: () => void };

export function HeaderButton({ testID, icon, label, color = 'white', onPress }: HeaderButtonProps) {
  const navigation = useNavigation();
  return (
    <Icon
      testID={testID}
      name={icon}
      accessibilityLabel={label}
      iconColor={String(color)}
      style={{ marginHorizontal: 16 }}
      // A second tap comes while the screen is on its way out, and would take the next one with it.
      onPress={() => {
        if (navigation.isFocused()) {
          onPress();
        }
      }}
    />
  );
}
