import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useZudTheme } from '@/core';
import { ZudContainer, ZudPill, ZudText } from '@/ui';

interface EdgeDeviceServiceStatusProps {
  serviceStatus: { serviceName: string; status: string };
  loading?: boolean;
}

export function EdgeDeviceServiceStatus({ serviceStatus, loading = false }: EdgeDeviceServiceStatusProps) {
  const { colors } = useZudTheme();
  const isOnline = serviceStatus.status === 'Online';
  const type = loading ? 'warning' : isOnline ? 'success' : 'error';

  return (
    <ZudPill colorType={type} shade="light" size="lg" rounded>
      <ZudContainer flexDirection="row" alignItems="center" gap={2}>
        <View style={{ width: 8, height: 8, borderRadius: 4, backgroundColor: colors[type] }} />
        <ZudText.BodyMd color={`${type}Dark`} aria-live="polite">
          {loading ? <LoadingText /> : `${serviceStatus.serviceName}: ${serviceStatus.status}`}
        </ZudText.BodyMd>
      </ZudContainer>
    </ZudPill>
  );
}

const NEXT_DOT_MS = 400;

function LoadingText() {
  const [dots, setDots] = useState('');
  useEffect(() => {
    const timer = setInterval(() => setDots(shown => (shown.length < 3 ? `${shown}.` : '')), NEXT_DOT_MS);
    return () => clearInterval(timer);
  }, []);
  return `Loading${dots}`;
}
