package com.tivra.system

import android.app.Application
import android.content.Context
import com.facebook.react.modules.network.OkHttpClientProvider
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import java.net.Inet6Address
import java.util.concurrent.TimeUnit
import okhttp3.Dispatcher
import okhttp3.Dns
import okhttp3.Interceptor
import okhttp3.OkHttpClient
import okhttp3.Protocol
import okhttp3.RequestBody
import okio.BufferedSink

/** Configures the HTTP client that React Native and Expo use. */
class HttpClientPackage : Package {
  override fun createApplicationLifecycleListeners(context: Context): List<ApplicationLifecycleListener> =
    listOf(
      object : ApplicationLifecycleListener {
        override fun onCreate(application: Application) =
          OkHttpClientProvider.setOkHttpClientFactory { createHttpClient() }
      }
    )
}

fun createHttpClient(): OkHttpClient =
  OkHttpClientProvider.createClientBuilder()
    .connectTimeout(10, TimeUnit.SECONDS)
    .dns(Ipv4First)
    // The default of five requests per host would delay urgent ones, such as locking a lost card, behind slow queries.
    .dispatcher(Dispatcher().apply { maxRequestsPerHost = maxRequests })
    // Networks drop idle connections silently, for example while the phone sleeps. Without pings, requests would hang
    // on such a connection for up to 15 minutes.
    .pingInterval(10, TimeUnit.SECONDS)
    .addInterceptor(sendPostsOnce)
    .addNetworkInterceptor(closeHttp1Connections)
    .build()

/** Many networks advertise IPv6 that doesn't work. OkHttp would wait for minutes before it tries IPv4. */
private object Ipv4First : Dns {
  override fun lookup(hostname: String) = Dns.SYSTEM.lookup(hostname).sortedBy { it is Inet6Address }
}

/** OkHttp repeats a request whose connection breaks before the response: an order would be placed and paid twice. */
private val sendPostsOnce = Interceptor { chain ->
  val request = chain.request()
  val body = request.body.takeIf { request.method == "POST" }
  chain.proceed(if (body == null) request else request.newBuilder().post(OneShotBody(body)).build())
}

private class OneShotBody(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()

  override fun contentLength() = body.contentLength()

  override fun isOneShot() = true

  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
}

/**
 * Without retries, a request fails on a connection that the server has just closed. OkHttp checks for that only after
 * 10 idle seconds, and the sandbox closes after 5. So HTTP/1.1 connections aren't reused; HTTP/2 announces its end.
 */
private val closeHttp1Connections = Interceptor { chain ->
  val request = chain.request().newBuilder()
  if (chain.connection()?.protocol() == Protocol.HTTP_1_1) request.header("Connection", "close")
  chain.proceed(request.build())
}
