import ExpoModulesCore

/// Shares a message, optionally with a document. React Native's own sheet is anchored only on iPads, and crashes the
/// app wherever else it becomes a popover, such as on an iPhone that unfolds to tablet width.
public final class MessageSharingModule: Module {
  public func definition() -> ModuleDefinition {
    Name("MessageSharing")

    /// Resolves when the user has shared or cancelled.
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

      // Always anchored: the window may widen while the sheet is open, such as when an iPhone unfolds.
      SceneGeometry.anchorPopover(of: sheet, to: screen.view)
      if screen.view.window?.traitCollection.horizontalSizeClass == .regular {
        sheet.modalPresentationStyle = .pageSheet
      }
      screen.present(sheet, animated: true)
    }
    .runOnQueue(.main)
  }
}
