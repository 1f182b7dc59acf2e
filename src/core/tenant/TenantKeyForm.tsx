import { useState } from 'react';
import { Button, StyleSheet, Text, TextInput, View } from 'react-native';
import { environment } from '@/core/environment/environment';
import { ErrorUtility } from '@/core/errors/ErrorUtility';
import { useAsync } from '@/core/state/useAsync';
import { secureStore } from '@/sdk/secure-store';

/** Stored under exactly this name: which tenant's prefix applies isn't known yet. */
const STORED_KEY = 'TENANT_KEY_SWITCHABLE_CACHED';

/** Asks for the tenant. It stands outside everything else, so it is drawn with bare controls. */
export function TenantKeyForm({ onConfirm }: { onConfirm: (tenantKey: string) => void }) {
  const [text, setText] = useState<string>();

  useAsync(async isDestroyed => {
    const suggestion = (await getStoredKey()) || environment.tenant.getTenantKeyDangerDoNotCacheThisValue();
    if (!isDestroyed()) setText(suggestion);
  }, []);

  if (text === undefined) {
    return (
      <View style={styles.waiting}>
        <Text>Initializing tenant key...</Text>
      </View>
    );
  }

  const confirm = () => {
    const tenantKey = text.toUpperCase().trim();
    environment.tenant.setTenantKeyDangerDoNotCallThisMethod(tenantKey);
    secureStore.setItem(STORED_KEY, tenantKey).catch(ErrorUtility.captureError);
    onConfirm(tenantKey);
  };

  return (
    <View style={styles.form}>
      <TextInput
        aria-label="Tenant key"
        autoCapitalize="characters"
        value={text}
        onChangeText={setText}
        style={styles.input}
      />
      <Button title="Confirm Tenant Key" onPress={confirm} />
    </View>
  );
}

async function getStoredKey() {
  try {
    return await secureStore.getItem(STORED_KEY);
  } catch (error) {
    ErrorUtility.captureError(error);
  }
}

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  form: { height: '50%', justifyContent: 'space-evenly' },
  input: { fontSize: 20, textAlign: 'center' },
});
