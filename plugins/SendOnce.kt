package org.halvera.app

import java.net.ProtocolException
import java.util.Collections
import java.util.WeakHashMap
import okhttp3.Call
import okhttp3.Interceptor
import okhttp3.Response

/**
 * Lets a signed request go out once. When a connection kept from earlier breaks before the answer comes, the client would
 * send the request again by itself, and a payment would be made twice. Where no connection can be made, it still goes on to
 * the host's next address.
 */
class SendOnce : Interceptor {
  private val sent = Collections.synchronizedSet(Collections.newSetFromMap(WeakHashMap<Call, Boolean>()))

  override fun intercept(chain: Interceptor.Chain): Response {
    val isSigned = chain.request().header("KTH") != null
    // After an error of this kind the client gives up.
    if (isSigned && !sent.add(chain.call())) throw ProtocolException("The connection broke before the answer")
    val response = chain.proceed(chain.request())
    if (response.isRedirect) sent.remove(chain.call())
    return response
  }
}
