package com.zenta.next

import android.content.Intent

/** What an "intent:" address describes, under the limits that browsers set to web pages. */
fun webIntentOf(address: Intent): Intent {
  val described = Intent.parseUri(address.dataString, Intent.URI_INTENT_SCHEME)
  for (part in listOfNotNull(described, described.selector)) {
    part.component = null
    part.addCategory(Intent.CATEGORY_BROWSABLE)
  }
  return described.addFlags(address.flags)
}
