package com.tivra.system

import android.view.WindowManager.LayoutParams.FLAG_SECURE
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Keeps what the app shows out of the list of open apps, and out of screenshots. */
class PrivateScreenModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("PrivateScreen")

    AsyncFunction("set") { isPrivate: Boolean ->
      val window = appContext.throwingActivity.window
      if (isPrivate) window.addFlags(FLAG_SECURE) else window.clearFlags(FLAG_SECURE)
    }.runOnQueue(Queues.MAIN)
  }
}
