import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ZudText } from '@/ui/text/ZudText';

type ZudInfoCardProps = { smallTopTitle: string; title?: ReactNode; description?: string };

export function ZudInfoCard({ smallTopTitle, title, description }: ZudInfoCardProps) {
  return (
    <View style={{ alignItems: 'flex-start' }}>
      <ZudText.P_Old color="accentText" textTransform="uppercase" style={styles.block}>
        {smallTopTitle}
      </ZudText.P_Old>
      <ZudText.H2_Old style={styles.block}>{title}</ZudText.H2_Old>
      {description && (
        <ZudText.H5_Old color="info" style={styles.block}>
          {description}
        </ZudText.H5_Old>
      )}
    </View>
  );
}

const styles = { block: { marginBottom: 6 } };
