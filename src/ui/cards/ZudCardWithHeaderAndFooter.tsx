import type { ReactNode } from 'react';
import type { ZudColorKey } from '@/core';
import { PressableButton } from '@/ui/buttons/PressableButton';
import { ZudIcon, type ZudIconSize } from '@/ui/icons/ZudIcon';
import { ZudTileIcon } from '@/ui/icons/ZudTileIcon';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudText } from '@/ui/text/ZudText';
import { ZudCard } from './ZudCard';

type ZudCardWithHeaderAndFooterProps = {
  clickAction?: () => unknown;
  mainText?: string;
  /** A line each. */
  subTexts?: string[];
  iconProps?: { icon: string; size?: ZudIconSize };
  renderActionButton?: () => ReactNode;
  /** Says that a press leads on. */
  showArrow?: boolean;
  renderHeader?: () => ReactNode;
  footerLeftTextConfig?: FooterText;
  footerRightTextConfig?: FooterText;
};

type FooterText = { text?: string; color?: ZudColorKey };

export function ZudCardWithHeaderAndFooter({
  clickAction,
  mainText,
  subTexts = [],
  iconProps,
  renderActionButton,
  showArrow = false,
  renderHeader,
  footerLeftTextConfig,
  footerRightTextConfig,
}: ZudCardWithHeaderAndFooterProps) {
  const card = (
    <ZudContainer paddingVertical={2}>
      <ZudCard borderRadius="sm">
        {renderHeader?.()}
        <ZudContainer flexDirection="row" alignItems="center" padding={4}>
          {iconProps && <ZudTileIcon {...iconProps} backgroundColor="primary" iconColor="white" />}
          <ZudContainer flex={1} paddingLeft={3}>
            <ZudText.BodyMd color="black" numberOfLines={2}>
              {mainText}
            </ZudText.BodyMd>
            {subTexts.map(text => (
              <ZudText.BodySm key={text} color="grayDark" numberOfLines={2}>
                {text}
              </ZudText.BodySm>
            ))}
          </ZudContainer>
          {renderActionButton && <ZudContainer paddingLeft={2}>{renderActionButton()}</ZudContainer>}
          {showArrow && <ZudIcon icon="chevron-right" size="sm" />}
        </ZudContainer>
        {(footerLeftTextConfig || footerRightTextConfig) && (
          <ZudContainer
            flexDirection="row"
            justifyContent="space-between"
            gap={2}
            paddingVertical={2}
            paddingHorizontal={4}
            backgroundColor="grayLighter"
          >
            <FooterLine {...footerLeftTextConfig} />
            <FooterLine {...footerRightTextConfig} />
          </ZudContainer>
        )}
      </ZudCard>
    </ZudContainer>
  );
  // A button that does nothing would count as disabled, and all within it too.
  if (!clickAction) return card;

  // Screen readers can't reach a button inside of a button.
  const isButton = !renderActionButton;
  return (
    <PressableButton
      accessible={isButton}
      accessibilityRole={isButton ? 'button' : undefined}
      onPress={clickAction}
      style={({ pressed }) => ({ opacity: pressed ? 0.2 : 1 })}
    >
      {card}
    </PressableButton>
  );
}

function FooterLine({ text, color = 'grayDark' }: FooterText) {
  return (
    <ZudText.BodySm color={color} style={{ flexShrink: 1 }}>
      {text}
    </ZudText.BodySm>
  );
}
