package com.tivra.system

import android.net.Uri
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Coroutine
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File
import java.io.IOException
import kotlinx.coroutines.Dispatchers
import kotlinx.coroutines.withContext

/** Copies documents that the user has picked, on the phone or in the cloud. */
class ChosenDocumentsModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("ChosenDocuments")

    // A cloud document can take long to download. On the queue that all modules share, it would block every other call.
    AsyncFunction("copy") Coroutine { document: String, copy: String ->
      withContext(Dispatchers.IO) {
        copyContent(Uri.parse(document), File(requireNotNull(Uri.parse(copy).path)))
      }
    }
  }

  private fun copyContent(document: Uri, copy: File) {
    val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
    val content = context.contentResolver.openInputStream(document)
      ?: throw IOException("The document cannot be read")
    content.use { from -> copy.outputStream().use { to -> from.copyTo(to) } }
  }
}
