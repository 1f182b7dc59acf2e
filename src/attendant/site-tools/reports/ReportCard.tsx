import { getAssetAddress } from '@/sdk/asset-address';
import { ZudCardImageWithPill, ZudContainer, ZudIcon, ZudText, ZudTouchableOverlay } from '@/ui';
import type { Report } from './Report';
import { getCategoryById } from './reportCategories';

interface ReportCardProps {
  report: Report & { owner?: string };
  onPress: () => void;
}

export function ReportCard({ report: { name, owner, platformReport }, onPress }: ReportCardProps) {
  const category = getCategoryById(platformReport?.report_category_id);
  return (
    <ZudTouchableOverlay colorType="primary" borderRadius="md" onPress={onPress}>
      <ZudCardImageWithPill
        uri={platformReport?.thumbnail_image_url || getAssetAddress(defaultThumbnail)}
        noImageIcon="file-chart"
        height={180}
        footerLeft={
          <ZudContainer gap={1} padding={2}>
            <ZudText.BodyLg color="text" fontWeight="bold" numberOfLines={1}>
              {name}
            </ZudText.BodyLg>
            <ZudContainer flexDirection="row" alignItems="center" gap={1}>
              {category && <ZudIcon icon={category.icon} size="xxs" />}
              <ZudText.BodySm>{category?.label ?? ' '}</ZudText.BodySm>
            </ZudContainer>
            <ZudText.BodySm color="info">{`Owner: ${owner}`}</ZudText.BodySm>
          </ZudContainer>
        }
      />
    </ZudTouchableOverlay>
  );
}

const defaultThumbnail: number = require('@assets/images/report-default-thumbnail.jpg');
