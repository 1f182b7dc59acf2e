import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { AttendantHomeButton, BackButton } from '@/attendant/routes/headerButtons';
import { useZudTheme } from '@/core';
import { getAttendantAppMenuScreenOptions } from '@/ui';
import { AttendantReportsScreen } from './AttendantReportsScreen';
import { type ReportsParamList, EAttendantReportsScreen as Screen } from './ReportsParamList';
import { ReportViewerScreen } from './ReportViewerScreen';

export function AttendantReportsNavigator() {
  const theme = useZudTheme();
  return (
    <Stack.Navigator
      screenOptions={{
        ...getAttendantAppMenuScreenOptions(theme),
        headerRight: () => <AttendantHomeButton />,
      }}
    >
      <Stack.Screen name={Screen.ReportsList} component={AttendantReportsScreen} options={{ title: 'Reports' }} />
      <Stack.Screen
        name={Screen.ReportViewer}
        component={ReportViewerScreen}
        options={({ route }) => ({ title: route.params.reportName, headerLeft: () => <BackButton /> })}
      />
    </Stack.Navigator>
  );
}

const Stack = createNativeStackNavigator<ReportsParamList>();
