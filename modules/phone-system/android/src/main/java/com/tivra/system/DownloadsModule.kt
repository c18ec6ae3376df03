package com.tivra.system

import android.content.ContentValues
import android.content.Context
import android.media.MediaScannerConnection
import android.os.Build
import android.os.Environment
import android.provider.MediaStore
import android.util.Base64
import androidx.annotation.RequiresApi
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File
import java.io.IOException

/** Saves documents to the phone's shared Downloads folder. */
class DownloadsModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("Downloads")

    AsyncFunction("save") { name: String, type: String, content: String ->
      val bytes = Base64.decode(content, Base64.DEFAULT)
      if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.Q) insert(name, type, bytes)
      else write(name, bytes)
    }
  }

  /** Needs no permission. The system numbers duplicate file names. */
  @RequiresApi(Build.VERSION_CODES.Q)
  private fun insert(name: String, type: String, bytes: ByteArray) {
    val resolver = context.contentResolver
    val entry = ContentValues().apply {
      put(MediaStore.MediaColumns.DISPLAY_NAME, name)
      put(MediaStore.MediaColumns.MIME_TYPE, type)
      put(MediaStore.MediaColumns.IS_PENDING, 1)
    }
    val uri = resolver.insert(MediaStore.Downloads.EXTERNAL_CONTENT_URI, entry)
      ?: throw IOException("The download cannot be created")
    try {
      val stream = resolver.openOutputStream(uri) ?: throw IOException("The file cannot be written")
      stream.use { it.write(bytes) }
      val finished = ContentValues().apply { put(MediaStore.MediaColumns.IS_PENDING, 0) }
      resolver.update(uri, finished, null, null)
    } catch (error: Exception) {
      resolver.delete(uri, null, null)
      throw error
    }
  }

  /** Up to Android 9. Needs the storage permission. */
  @Suppress("DEPRECATION")
  private fun write(name: String, bytes: ByteArray) {
    val folder = Environment.getExternalStoragePublicDirectory(Environment.DIRECTORY_DOWNLOADS)
    folder.mkdirs()
    val file = createFile(folder, File(name).name)
    file.writeBytes(bytes)
    MediaScannerConnection.scanFile(context, arrayOf(file.path), null, null)
  }

  /** Never overwrites a file with the same name. */
  private fun createFile(folder: File, name: String): File {
    val file = File(folder, name)
    if (file.createNewFile()) return file
    return File.createTempFile("${file.nameWithoutExtension} - ", ".${file.extension}", folder)
  }
}
