import { type ImageSourcePropType, Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { EkAutoScaledImage } from '@/core/theme/EkAutoScaledImage';

interface PrecompiledScreenProps {
  image: ImageSourcePropType;
  header: string;
  /** Several texts make several paragraphs. */
  body: string | string[];
  button?: { text: string; action: () => void; color: string };
}

/** A message that stops the start-up. It shows before there is a theme, so it uses none. */
export function PrecompiledScreen({ image, header, body, button }: PrecompiledScreenProps) {
  return (
    <SafeAreaView style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <EkAutoScaledImage source={image} width={150} />
        <Text role="heading" style={styles.header}>
          {header}
        </Text>
        {[body].flat().map((paragraph, index, { length }) => (
          <Text key={paragraph} style={[styles.paragraph, index === length - 1 && styles.lastParagraph]}>
            {paragraph}
          </Text>
        ))}
        {button && (
          <Pressable
            role="button"
            onPress={button.action}
            style={({ pressed }) => [styles.button, { backgroundColor: button.color }, pressed && styles.pressed]}
          >
            <Text style={styles.label}>{button.text}</Text>
          </Pressable>
        )}
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { width: '100%', height: '100%', backgroundColor: 'white' },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  header: { color: 'black', fontWeight: 'bold', fontSize: 32, textAlign: 'center', marginVertical: 20 },
  paragraph: { color: 'black', fontSize: 20, textAlign: 'center', marginBottom: 10 },
  lastParagraph: { marginBottom: 30 },
  button: { width: '100%', maxWidth: 400, padding: 14, borderRadius: 48 },
  pressed: { opacity: 0.7 },
  label: { color: 'white', fontWeight: 'bold', fontSize: 16, textAlign: 'center', textTransform: 'uppercase' },
});
