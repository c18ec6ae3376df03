package com.tivra.system

import android.app.ActivityManager
import android.content.Context
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** The expo-web-browser activity whose task holds the page that was opened over the app. */
private const val OPENER = "expo.modules.webbrowser.BrowserProxyActivity"

/** Handles a browser page that the user left open: Android would show it again instead of the next one. */
class BrowserPageModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("BrowserPage")

    AsyncFunction("close") {
      findPage()?.finishAndRemoveTask()
    }

    /** Resolves to whether there is one. */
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
