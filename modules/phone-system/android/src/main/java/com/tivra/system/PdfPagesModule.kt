package com.tivra.system

import android.graphics.Bitmap
import android.graphics.Color
import android.graphics.pdf.PdfRenderer
import android.os.ParcelFileDescriptor
import android.util.Base64
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.ByteArrayOutputStream
import java.io.File

private const val WIDTH = 1440

/** Renders the pages of a PDF as images: Android's web view cannot show PDFs. */
class PdfPagesModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("PdfPages")

    AsyncFunction("draw") { document: String ->
      openDocument(Base64.decode(document, Base64.DEFAULT)).use { renderer ->
        (0 until renderer.pageCount).map { index ->
          renderer.openPage(index).use { page -> drawPage(page) }
        }
      }
    }
  }

  /** PdfRenderer only reads files. This one is deleted as soon as it is open, so that nothing stays on disk. */
  private fun openDocument(document: ByteArray): PdfRenderer {
    val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
    val file = File.createTempFile("document", ".pdf", context.cacheDir)
    try {
      file.writeBytes(document)
      return PdfRenderer(ParcelFileDescriptor.open(file, ParcelFileDescriptor.MODE_READ_ONLY))
    } finally {
      file.delete()
    }
  }

  private fun drawPage(page: PdfRenderer.Page): String {
    val picture = Bitmap.createBitmap(WIDTH, WIDTH * page.height / page.width, Bitmap.Config.ARGB_8888)
    picture.eraseColor(Color.WHITE)
    page.render(picture, null, null, PdfRenderer.Page.RENDER_MODE_FOR_DISPLAY)
    val bytes = ByteArrayOutputStream()
    // As a PNG, a scanned page would be five times as large.
    picture.compress(Bitmap.CompressFormat.JPEG, 90, bytes)
    picture.recycle()
    return Base64.encodeToString(bytes.toByteArray(), Base64.NO_WRAP)
  }
}
