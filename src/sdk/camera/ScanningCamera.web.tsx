import { useEffect, useEffectEvent, useState } from 'react';
import { Button, StyleSheet, TextInput, View } from 'react-native';
import type { ScanningCameraProps } from './CameraProps';

/** The browser serves development and tests: in place of what a camera would see it takes a typed code. */
export function ScanningCamera({ onReady, onScan, children }: ScanningCameraProps) {
  const [code, setCode] = useState('');
  const scan = () => onScan(code);

  const reportReady = useEffectEvent(onReady);
  useEffect(() => reportReady(), []);

  return (
    <View style={styles.picture}>
      {children}
      <View style={styles.form}>
        <TextInput
          aria-label="Code in front of the camera"
          placeholder="Type a code"
          placeholderTextColor="#666"
          value={code}
          onChangeText={setCode}
          onSubmitEditing={scan}
          style={styles.code}
        />
        <Button title="Scan" color="#1b5e20" onPress={scan} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#333' },
  form: { width: 130, gap: 8 },
  code: { padding: 8, fontSize: 16, textAlign: 'center', color: 'black', backgroundColor: 'white' },
});
