import { browser } from '@/engine/browser'
import { PageGlobals } from '@/globals/PageGlobals'
import { hint } from '@/modules/hint/hint'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { RecieveAdvertTicket } from '@/modules/protocol/advertticket'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { objectFactory } from '@/uikit/objectFactory'
import { AdButton } from './AdButton'
import { VideoAdControl } from './VideoAdControl'

export function plugIn(): void {
  const videos = VideoAdControl.getInstance()
  objectFactory.bindClass(AdButton.url, AdButton)
  videos.init()
  const loadFirst = (): void => {
    if (!videos.m_adCreated) videos.loadeVideoAd()
    videos.m_adCreated = true
  }
  if (browser.isConchApp && PageGlobals.isForeignGame()) videos.loadeVideoAd()
  HomeControl.getInstance().on('EVENT_ARRIVED', videos, loadFirst)

  RecieveAdvertTicket.handle({
    __sc__p_role_decadvertfreeitem({ errorcode }) {
      if (errorcode) hint('utils_notEnough', ItemTableDataUtils.getName(ItemId.adTicket))
      videos._useAdvertTicketsSuccess(!errorcode)
    },
  })
}
