export enum EAttendantReportsScreen {
  ReportsList = 'AttendantReportsList',
  ReportViewer = 'AttendantReportsViewer',
}

export type ReportsParamList = {
  [EAttendantReportsScreen.ReportsList]: undefined;
  [EAttendantReportsScreen.ReportViewer]: { reportId: number; reportName: string };
};
