import { type ComponentProps, createContext, use } from 'react';
import { type AnimatableNumericValue, View, type ViewProps } from 'react-native';
import { Surface } from 'react-native-paper';
import { useZudTheme } from '@/core';
import { mergeStyles } from '@/ui/layout/mergeStyles';
import { EkText, type EkTextProps } from '@/ui/text/EkText';

type EkCardProps = Omit<ComponentProps<typeof Surface>, 'style'> & Pick<ViewProps, 'style'>;

export const EkCard = Object.assign(Card, { Header, Title, Content });

/** The corner radius that a card was given: its parts follow the card's corners. */
const CardRadiusContext = createContext<AnimatableNumericValue | string | undefined>(undefined);

function Card({ style, children, ...props }: EkCardProps) {
  const merged = mergeStyles(style);
  return (
    <Surface {...props} style={[{ elevation: 8, borderRadius: 8, position: 'relative' }, merged]}>
      <CardRadiusContext value={merged.borderRadius}>{children}</CardRadiusContext>
    </Surface>
  );
}

function Header({ style, ...props }: ViewProps) {
  const radius = use(CardRadiusContext);
  return (
    <View
      {...props}
      style={[
        { padding: 16, alignItems: 'center', overflow: 'hidden' },
        style,
        radius !== undefined && { borderTopLeftRadius: radius, borderTopRightRadius: radius },
      ]}
    />
  );
}

function Title({ style, ...props }: EkTextProps) {
  return (
    <EkText
      {...props}
      style={[{ textAlign: 'center', textTransform: 'uppercase', letterSpacing: 0.5, fontWeight: '700' }, style]}
    />
  );
}

function Content({ style, ...props }: ViewProps) {
  const { colors } = useZudTheme();
  const radius = use(CardRadiusContext);
  return (
    <View
      {...props}
      style={[
        { padding: 16, backgroundColor: colors.grayLighter, borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
        style,
        radius !== undefined && { borderBottomLeftRadius: radius, borderBottomRightRadius: radius },
      ]}
    />
  );
}
