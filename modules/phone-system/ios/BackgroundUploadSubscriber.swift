import ExpoModulesCore

/// When an upload ends in the background, iOS wakes the app, and suspends it again as soon as every subscriber has
/// called the completion handler. `expo-file-system` does that at once, before the app can send the request that refers
/// to the uploaded document. The request would be lost if iOS ended the app before the user returned.
public final class BackgroundUploadSubscriber: ExpoAppDelegateSubscriber {
  public func application(
    _ application: UIApplication,
    handleEventsForBackgroundURLSession identifier: String,
    completionHandler: @escaping () -> Void
  ) {
    // iOS allows about 30 seconds.
    DispatchQueue.main.asyncAfter(deadline: .now() + 25) {
      completionHandler()
    }
  }
}
