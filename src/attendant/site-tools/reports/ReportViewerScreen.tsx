import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { EkWebView, ZudContainer, ZudIcon, ZudSkeleton, ZudText } from '@/ui';
import type { EAttendantReportsScreen, ReportsParamList } from './ReportsParamList';
import { useReportEmbed } from './useReportEmbed';

type ReportViewerScreenProps = NativeStackScreenProps<ReportsParamList, EAttendantReportsScreen.ReportViewer>;

export function ReportViewerScreen({ route: { params } }: ReportViewerScreenProps) {
  const { loading, embedUrl, unauthorized } = useReportEmbed(params.reportId);
  const placeholder = <ZudSkeleton height="100%" />;

  if (loading) return placeholder;
  if (unauthorized) {
    return (
      <NoReport icon="lock" title="Unauthorized Access" message="You do not have permission to view this report." />
    );
  }
  if (embedUrl) return <EkWebView url={embedUrl} loader={placeholder} accessibilityLabel={params.reportName} />;
  return (
    <NoReport
      icon="alert-circle"
      title="Report Not Available"
      message="Unable to load this report. Please try again later."
    />
  );
}

function NoReport({ icon, title, message }: { icon: string; title: string; message: string }) {
  return (
    <ZudContainer flex={1} alignItems="center" justifyContent="center" gap={4} padding={6}>
      <ZudIcon icon={icon} size="lg" color="error" />
      <ZudText.H4 color="text" fontWeight="bold" align="center" accessibilityRole="header">
        {title}
      </ZudText.H4>
      <ZudText.BodyMd color="text" align="center">
        {message}
      </ZudText.BodyMd>
    </ZudContainer>
  );
}
