package com.tivra.system

import android.content.ClipData
import android.content.Context
import android.content.Intent
import android.net.Uri
import androidx.core.content.FileProvider
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File

private const val REQUEST_CODE = 7311

/** Shares a document together with a message: the libraries share only one or the other. */
class MessageSharingModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  private var sharing: Promise? = null

  override fun definition() = ModuleDefinition {
    Name("MessageSharing")

    /** Resolves when the user returns. */
    AsyncFunction("share") { uri: String, type: String, message: String, subject: String, promise: Promise ->
      val chooser = Intent.createChooser(createIntent(File(requireNotNull(Uri.parse(uri).path)), type, message, subject), null)
      appContext.throwingActivity.startActivityForResult(chooser, REQUEST_CODE)
      sharing?.resolve(null)
      sharing = promise
      // Starting an activity traverses the view tree. Only on the main thread can nothing change it meanwhile.
    }.runOnQueue(Queues.MAIN)

    OnActivityResult { _, (requestCode) ->
      if (requestCode == REQUEST_CODE) {
        sharing?.resolve(null)
        sharing = null
      }
    }
  }

  private fun createIntent(file: File, type: String, message: String, subject: String): Intent {
    // Declared by expo-sharing.
    val document = FileProvider.getUriForFile(context, "${context.packageName}.SharingFileProvider", file)
    return Intent(Intent.ACTION_SEND).apply {
      setType(type)
      putExtra(Intent.EXTRA_TEXT, message)
      putExtra(Intent.EXTRA_SUBJECT, subject)
      putExtra(Intent.EXTRA_STREAM, document)
      clipData = ClipData.newRawUri(null, document)
      addFlags(Intent.FLAG_GRANT_READ_URI_PERMISSION)
    }
  }
}
