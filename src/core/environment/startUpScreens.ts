/** The texts of the screens that appear before any branding is loaded. */
export const startUpScreens = {
  maintenanceMode: {
    header: 'Temporarily Down for Maintenance',
    body: 'Our app is in the process of being updated to better serve you. We should be back online shortly.',
  },
  connectionIssue: {
    header: 'Connection Issue Detected',
    body: "We're having trouble reaching our servers. Please check your internet connection and try again.",
    button: 'Retry',
  },
  updateRequired: {
    header: 'Update Required',
    body: 'To continue using the app, please download the latest version.',
    button: 'UPDATE',
  },
  updateFailed: {
    header: 'Update Failed',
    body: "We're having trouble updating your app. Please check your internet connection and try again.",
    button: 'Retry',
  },
  updateEmergency: {
    header: 'Load Failed',
    body: "We're having trouble loading your app. Please try reloading.",
    button: 'Reload',
  },
};
