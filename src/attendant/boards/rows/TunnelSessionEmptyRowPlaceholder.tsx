import { ZudContainer, ZudText } from '@/ui';

export function TunnelSessionEmptyRowPlaceholder() {
  return (
    <ZudContainer
      height={140}
      borderWidth={1}
      borderColor="borderGray"
      borderRadius="md"
      alignItems="center"
      justifyContent="center"
      padding={4}
    >
      <ZudText.BodyMd color="info" align="center">
        There are currently no vehicles in this stage.
      </ZudText.BodyMd>
    </ZudContainer>
  );
}
