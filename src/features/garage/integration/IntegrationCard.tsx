import type { ReactNode } from 'react';
import { View } from 'react-native';
import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText, useZudTheme, type ZudColorKey } from '@/core';
import { GarageEditCard } from '@/features/garage/GarageEditCard';
import { CardTextButton } from '@/features/garage/manage/CardTextButton';
import { EkRichText, EkText, Icon, ZudContainer, ZudModal, ZudPillWithText, ZudText } from '@/ui';

export interface StatusIcon {
  name: string;
  color: ZudColorKey;
  label: string;
}

interface IntegrationCardProps {
  header: string;
  headerAdditionalContent?: ReactNode;
  primaryAction?: { onPress: () => void; label: string; hide?: boolean };
  /** What went wrong in the site's system, as that puts it. */
  error?: string | null;
  statusIcon?: StatusIcon;
  info?: string | null;
  loading: boolean;
  integrationErrorModalVisible: boolean;
  setIntegrationErrorModalVisible: (isVisible: boolean) => void;
}

/** What the site's own system knows of a vehicle. */
export function IntegrationCard({
  header,
  headerAdditionalContent,
  primaryAction,
  error,
  statusIcon,
  info,
  loading,
  integrationErrorModalVisible,
  setIntegrationErrorModalVisible,
}: IntegrationCardProps) {
  const { colors } = useZudTheme();
  return (
    <GarageEditCard header={header} headerAdditionalContent={headerAdditionalContent}>
      {error ? (
        <ZudPillWithText
          text="View Error"
          colorType="error"
          shade="medium"
          size="md"
          iconLeft="alert-circle-outline"
          onClick={() => setIntegrationErrorModalVisible(true)}
        />
      ) : (
        statusIcon && (
          <Icon
            testID={TEST_IDS.IntegrationVehicleCard_MaterialCommunityIcons_RFIDStatus}
            name={statusIcon.name}
            size={16}
            iconColor={colors[statusIcon.color]}
            accessibilityLabel={statusIcon.label}
          />
        )
      )}
      <View testID={TEST_IDS.IntegrationVehicleCard_View_Text} style={{ flex: 1 }}>
        <EkText testID={TEST_IDS.IntegrationVehicleCard_EkText_RFID} size={16}>
          {loading ? 'Loading...' : info}
        </EkText>
      </View>
      {primaryAction && !primaryAction.hide && (
        <CardTextButton label={primaryAction.label} onPress={primaryAction.onPress} />
      )}
      <ErrorModal
        error={error}
        isVisible={integrationErrorModalVisible}
        close={() => setIntegrationErrorModalVisible(false)}
      />
    </GarageEditCard>
  );
}

interface ErrorModalProps extends Pick<IntegrationCardProps, 'error'> {
  isVisible: boolean;
  close: () => void;
}

function ErrorModal({ error, isVisible, close }: ErrorModalProps) {
  const text = useConfigurableText();
  return (
    <ZudModal
      visible={isVisible}
      width="large"
      header={{ titleText: 'Integration Error', onClose: close }}
      onDismiss={close}
      padding={4}
      gap={4}
    >
      <ZudContainer backgroundColor="gray300" borderRadius="md" padding={4}>
        <ZudText.BodyMd color="info">{error}</ZudText.BodyMd>
      </ZudContainer>
      <EkRichText
        html={text(
          EConfigurableText.AmIntegrationErrorInfoText,
          'Please contact the customer support team!.',
          'mayBeEmpty',
        )}
      />
    </ZudModal>
  );
}
