import { Icon } from '@/ui/icons/Icon';
import { useCardStyles } from './useCardStyles';

export function ZudCardActionIcon({ name, iconColor }: { name: string; iconColor?: string }) {
  const { iconSize } = useCardStyles();
  return <Icon name={name} iconColor={iconColor} size={iconSize} />;
}
