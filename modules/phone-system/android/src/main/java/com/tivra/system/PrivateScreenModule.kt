package com.tivra.system

import android.view.WindowManager.LayoutParams.FLAG_SECURE
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Hides the app's content in the list of recent apps, and blocks screenshots. */
class PrivateScreenModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("PrivateScreen")

    AsyncFunction("set") { isPrivate: Boolean ->
      val window = appContext.throwingActivity.window
      if (isPrivate) window.addFlags(FLAG_SECURE) else window.clearFlags(FLAG_SECURE)
    }.runOnQueue(Queues.MAIN)
  }
}
