import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useZudTheme } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import type { MessagesParamList } from '@/customer/routes/MessagesParamList';
import { getMenuScreenOptions } from '@/ui';
import { EkMessageScreen } from './EkMessageScreen';
import { MessagesScreen } from './MessagesScreen';

/** The inbox, or one message, over the tabs. */
export function MessageNavigator() {
  return (
    <Stack.Navigator screenOptions={getMenuScreenOptions(ERootScreens.MessagesRoot, useZudTheme())}>
      <Stack.Screen name="Messages" component={MessagesScreen} />
      <Stack.Screen name="MessageDetail" options={({ route }) => ({ title: route.params.subject })}>
        {({ route }) => <EkMessageScreen messageContentId={route.params.messageContentId} />}
      </Stack.Screen>
    </Stack.Navigator>
  );
}

const Stack = createNativeStackNavigator<MessagesParamList>();
