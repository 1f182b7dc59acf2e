package carwash;

import android.content.Intent;
import android.os.Bundle;
import com.facebook.react.ReactActivity;
import com.facebook.react.ReactHost;
import expo.modules.notifications.service.delegates.ExpoNotificationLifecycleListener;

/** Tells the app's code of each link and each tapped message once. Both come as intents. */
public abstract class LinkActivity extends ReactActivity {
  /**
   * For the start of the activity. When it comes back from the recent apps, after the system has ended it, Android hands
   * it the intent of its first start again.
   */
  protected void forgetOldIntent(Bundle savedState) {
    boolean isFromRecents = (getIntent().getFlags() & Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0;
    if (savedState != null || isFromRecents) setIntent(new Intent(Intent.ACTION_MAIN));
  }

  /** "Back" may have ended the last activity, but not the code. That asks for the first link only once. */
  @Override
  protected void onCreate(Bundle savedState) {
    if (isCodeRunning()) getReactHost().onNewIntent(getIntent());
    super.onCreate(savedState);
  }

  /** What comes before the code runs is lost to the libraries. The code asks for the link later. */
  @Override
  public void onNewIntent(Intent intent) {
    super.onNewIntent(intent);
    setIntent(intent);
    if (!isCodeRunning()) new ExpoNotificationLifecycleListener().onCreate(this, null);
  }

  private boolean isCodeRunning() {
    ReactHost host = getReactHost();
    return host != null && host.getCurrentReactContext() != null;
  }
}
