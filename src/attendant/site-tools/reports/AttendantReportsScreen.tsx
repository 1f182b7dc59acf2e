import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { FlatList } from 'react-native';
import { useGetDeviceType, ZudContainer, ZudSearchFilterInput, ZudSkeleton, ZudText } from '@/ui';
import { ReportCard } from './ReportCard';
import { EAttendantReportsScreen, type ReportsParamList } from './ReportsParamList';
import { REPORT_CATEGORY_OPTIONS } from './reportCategories';
import { useFetchReports } from './useFetchReports';

type AttendantReportsScreenProps = NativeStackScreenProps<ReportsParamList, EAttendantReportsScreen.ReportsList>;

export function AttendantReportsScreen({ navigation }: AttendantReportsScreenProps) {
  const { isTablet } = useGetDeviceType();
  const { reports, loading, searchQuery, setSearchQuery, selectedCategories, setSelectedCategories } =
    useFetchReports();
  const numColumns = isTablet ? 2 : 1;
  const isSearching = !!searchQuery || selectedCategories.length > 0;

  return (
    <ZudContainer flex={1} padding={4} gap={4}>
      <ZudSearchFilterInput
        placeholder="Search reports"
        value={searchQuery}
        onChangeText={setSearchQuery}
        modalHeader="Filter By Category"
        filter={{
          filterOptions: REPORT_CATEGORY_OPTIONS,
          getOptionKey: ({ id }) => id,
          getOptionLabel: ({ label }) => label,
          getOptionIcon: ({ icon }) => icon,
          onFilterChange: options => setSelectedCategories(options.map(({ id }) => id)),
        }}
      />
      {loading ? (
        <ZudContainer gap={4} columnsConfig={{ numColumns }}>
          {PLACEHOLDERS.map(place => (
            <ZudSkeleton key={place} height={260} />
          ))}
        </ZudContainer>
      ) : (
        <FlatList
          // A list can't change its number of columns: with a tablet's first turn there is another one.
          key={numColumns}
          numColumns={numColumns}
          data={reports}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item: { id, name }, item }) => (
            <ZudContainer width={`${100 / numColumns}%`} padding={2}>
              <ReportCard
                report={item}
                onPress={() =>
                  navigation.navigate(EAttendantReportsScreen.ReportViewer, { reportId: id, reportName: name })
                }
              />
            </ZudContainer>
          )}
          ListEmptyComponent={
            <ZudText.BodyLg color="text" align="center">
              {isSearching ? 'No reports found matching your criteria' : 'No reports available'}
            </ZudText.BodyLg>
          }
          keyboardShouldPersistTaps="handled"
          // The cards' own spaces stand beyond the search field's edges.
          style={{ marginHorizontal: -8 }}
        />
      )}
    </ZudContainer>
  );
}

const PLACEHOLDERS = [1, 2, 3, 4, 5, 6];
