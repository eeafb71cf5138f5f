import { GameSubloadingHttpControl } from '@/common/subloading/GameSubloadingHttpControl'
import { HttpRequest } from '@/engine/HttpRequest'
import { hint } from '@/modules/hint/hint'
import { endGains } from '@/modules/item_datas/gains'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { VOServeControl } from '@/modules/servechoose/vos/VOServeControl'
import { single } from '@/utils/single'

/** One for all: on a slow line a second purchase takes the place of the first, so that only one till opens. */
const theRequest = single(() => new HttpRequest())

function failed(): void {
  hint('recharge_failure')
  endGains()
}

/** One channel of the app has each order announced to a web service before its till opens. */
export function requestPayPre(address: string, parameters: string): void {
  const order = JSON.parse(parameters)
  const query = {
    aid: order.aid,
    cp_order_id: order.cp_order_id,
    product_id: order.product_id,
    product_name: order.product_name,
    product_desc: order.product_desc,
    product_amount: order.product_amount,
    sdk_open_id: VOServeControl.getInstance().m_account,
    client_ip: order.client_ip,
    callback_url: order.callback_url,
    actual_amount: order.actual_amount,
    risk_control_info: JSON.stringify(order.risk_control_info),
    trade_type: order.trade_type,
  }
  const request = theRequest().offAll()
  const wait = GameSubloadingHttpControl.getInstance()
  for (const end of ['complete', 'error']) request.once(end, wait, wait.hide)
  request.once('error', request, failed)
  request.once('complete', request, (reply: { code: number; sdk_param: string } | null) => {
    if (reply?.code !== 0) return failed()
    PlatformSdkControl.getInstance().payDouyin(
      JSON.stringify({
        cpOrderId: order.cp_order_id,
        amountInCent: order.product_amount,
        productId: order.product_id,
        productName: order.product_name,
        sdkParam: reply.sdk_param,
      }),
    )
  })
  wait.show()
  const pairs = Object.entries(query).map(([key, value]) => `${key}=${encodeURIComponent(value ?? '')}`)
  request.send(address + pairs.join('&'), null, 'get', 'json')
}
