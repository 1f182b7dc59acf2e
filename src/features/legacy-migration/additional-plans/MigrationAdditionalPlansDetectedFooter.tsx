import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUserImpersonation } from '@/core';
import { ZudButton, ZudContainer, ZudSpacer, ZudText } from '@/ui';

interface AdditionalPlansFooterProps {
  onSearchAnotherWay: () => void;
  /** For those whom the migration holds up on their way into the app. */
  onSkip?: () => void;
}

export function MigrationAdditionalPlansDetectedFooter({ onSearchAnotherWay, onSkip }: AdditionalPlansFooterProps) {
  const { bottom } = useSafeAreaInsets();

  return (
    <ZudContainer alignItems="center" padding={4} gap={2}>
      {onSkip && <ZudButton buttonType="text" colorType="accent" size="sm" label="Skip for now" onPress={onSkip} />}
      <MigrationAdditionalPlansSearchLink onPress={onSearchAnotherWay} />
      <ZudSpacer height={bottom} />
    </ZudContainer>
  );
}

function MigrationAdditionalPlansSearchLink({ onPress }: { onPress: () => void }) {
  const { impersonatingUserId } = useUserImpersonation();

  return (
    <ZudContainer flexDirection="row" flexWrap="wrap" justifyContent="center">
      <ZudText.BodyMd fontWeight="bold" color="text">
        {`Don't see ${impersonatingUserId ? 'their' : 'your'} plan?  `}
      </ZudText.BodyMd>
      <ZudText.BodyMd fontWeight="bold" color="primary" role="link" onPress={onPress}>
        Search another way
      </ZudText.BodyMd>
    </ZudContainer>
  );
}
