package com.zenta.next

import com.facebook.react.modules.network.CustomClientBuilder
import java.io.IOException
import okhttp3.Call
import okhttp3.ConnectionPool
import okhttp3.EventListener
import okhttp3.Interceptor
import okhttp3.OkHttpClient
import okhttp3.RequestBody
import okhttp3.RequestBody.Companion.toRequestBody
import okhttp3.Response
import okio.BufferedSink

/** Changes the HTTP client for each request that the app's JavaScript sends. */
object SafeRequests : CustomClientBuilder {
  @Volatile private var connections = ConnectionPool()

  override fun apply(builder: OkHttpClient.Builder) {
    val used = connections
    builder
        .addInterceptor(SendOnce)
        .connectionPool(used)
        .eventListener(
            object : EventListener() {
              // The connection may be dead without a sign, and the next requests would share it.
              override fun callFailed(call: Call, ioe: IOException) {
                if (connections === used) connections = ConnectionPool()
              }
            }
        )
  }
}

/** By default the client sends a payment again, by itself, when the connection breaks after it. */
private object SendOnce : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    if (request.method == "GET" || request.method == "HEAD") return chain.proceed(request)

    val body = OneShot(request.body ?: ByteArray(0).toRequestBody())
    return chain.proceed(request.newBuilder().method(request.method, body).build())
  }
}

private class OneShot(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()

  override fun contentLength() = body.contentLength()

  override fun isOneShot() = true

  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
}
