package com.tivra.system

import android.app.ActivityManager
import android.content.Context
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Under this name of expo-web-browser's, Android keeps the page that was opened over the app. */
private const val OPENER = "expo.modules.webbrowser.BrowserProxyActivity"

/** A page that its user has left without closing it: Android would show it again in place of the next one. */
class BrowserPageModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("BrowserPage")

    AsyncFunction("close") {
      findPage()?.finishAndRemoveTask()
    }

    /** Tells whether there is one. */
    AsyncFunction("showAgain") {
      val page = findPage()
      page?.moveToFront()
      page != null
    }
  }

  private fun findPage(): ActivityManager.AppTask? {
    val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
    val activities = context.getSystemService(Context.ACTIVITY_SERVICE) as ActivityManager
    return activities.appTasks.find { it.taskInfo?.baseIntent?.component?.className == OPENER }
  }
}
