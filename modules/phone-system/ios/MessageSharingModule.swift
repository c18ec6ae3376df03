import ExpoModulesCore

/// Offers a message to other apps, also together with a document. Where React Native's own sheet is a popover,
/// as on an iPhone that unfolds to the width of a tablet, it ends the app: only on iPads it is told its place.
public final class MessageSharingModule: Module {
  public func definition() -> ModuleDefinition {
    Name("MessageSharing")

    /// Ends when the user has chosen something, or nothing.
    AsyncFunction("share") { (url: URL?, _: String, message: String, subject: String, promise: Promise) in
      guard let screen = appContext?.utilities?.currentViewController() else {
        throw Exceptions.AppContextLost()
      }
      var items: [Any] = [message]
      if let url {
        items.append(url)
      }
      let sheet = UIActivityViewController(activityItems: items, applicationActivities: nil)
      sheet.setValue(subject, forKey: "subject")
      sheet.completionWithItemsHandler = { _, _, _, _ in
        promise.resolve(nil)
      }

      if screen.view.window?.traitCollection.horizontalSizeClass == .regular {
        let frame = screen.view.frame
        sheet.popoverPresentationController?.sourceRect = CGRect(x: frame.midX, y: frame.maxY, width: 0, height: 0)
        sheet.popoverPresentationController?.sourceView = screen.view
        sheet.modalPresentationStyle = .pageSheet
      }
      screen.present(sheet, animated: true)
    }
    .runOnQueue(.main)
  }
}
