import { word } from '@/globals/word'
import { type UI_ItemUnionDonation, UI_ViewUnionDonation } from '@/guicode/viewuicode/game_union'
import { VideoAdControl, watchAd } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { hint } from '@/modules/hint/hint'
import { DropType } from '@/modules/item_datas/itemKinds'
import { showCostButton } from '@/modules/items/showCostButton'
import { canPay } from '@/modules/mall/purchases'
import { showDrops } from '@/modules/panels/drops'
import { SendSociaty } from '@/modules/protocol/sociaty'
import { SociatyDonateNumTableDataUtils } from '@/modules/utils/guild'
import { SociatyDonateTableData } from '@/staticdata/guild'
import { single } from '@/utils/single'
import { GuildPanel } from '../GuildPanel'
import { Donation } from '../guildKinds'
import { guildScenes } from '../scenes'

/** Gold or a video for the guild, a few times a day. */
export class UnionDonationControl extends GuildPanel<UI_ViewUnionDonation> {
  static readonly getInstance = single(
    () => new UnionDonationControl(UI_ViewUnionDonation, guildScenes.donation),
  )

  override updateOnShow(): void {
    super.updateOnShow()
    this.watch(this.guilds, 'CHANGE_UNION_BASICDATA', 'CHANGE_UNION_DATA')
    this.watch(VideoAdControl.getInstance(), 'VIDEO_CHANGE')
  }

  protected override draw(): void {
    this.drawKind(this.view.m_item_gold, Donation.gold)
    this.drawKind(this.view.m_item_video, Donation.video)
    this.view.m_item_video.visible = VideoAdControl.getInstance().isOffered
  }

  private drawKind(card: UI_ItemUnionDonation, donateType: number): void {
    const { cost, maxDayNum } = SociatyDonateTableData.getData(donateType)!
    const guild = this.guilds.ServiceVOSociatyData
    const made = this.guilds.getUnionDonateNum(donateType)
    const next = SociatyDonateNumTableDataUtils.getDataByDonateType(donateType)!.findLast(
      row => row.donateNum <= made + 1,
    )!
    const level = guild?.levelRow
    // The top level leads no further.
    const expLeft = !level ? next.addSociatyExp : level.maxExp && level.maxDayExp - guild.sociatyDayExp
    const dropNum = Math.min(next.addSociatyExp, expLeft)
    const exp = { dropType: DropType.guildExperience, dropID: 0, dropNum }
    const send = (): void => SendSociaty.__cs__p_sociaty_roledonate({ donateType })
    const isUsedUp = made >= maxDayNum
    showDrops(card.m_list_reward, dropNum > 0 ? [...next.prize, exp] : next.prize)
    card.m_txt_num.text = word('union_donation_num', made, maxDayNum)
    card.m_btn_gold.grayed = card.m_btn_video.grayed = isUsedUp
    if (cost.length) showCostButton(card.m_btn_gold, cost[0])
    card.m_btn_gold.setClick(card, () => (isUsedUp ? hint('refusal_limit') : canPay(cost) && send()))
    card.m_btn_video.setClick(card, () =>
      isUsedUp ? hint('refusal_limit') : watchAd(VideoPlace.elsewhere, send),
    )
  }
}
