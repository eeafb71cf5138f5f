import { word } from '@/globals/word'
import type { UI_ViewUnionSignIn } from '@/guicode/viewuicode/game_union'
import { showDrops } from '@/modules/panels/drops'
import { PartControl } from '@/modules/panels/PartControl'
import { showPlayer } from '@/modules/panels/players'
import { SendSociaty } from '@/modules/protocol/sociaty'
import { SociatySignInSeriesNumTableDataUtils } from '@/modules/utils/guild'
import { SociatySignInPrizeTableData } from '@/staticdata/guild'
import { showBar } from '../showGuild'
import { VOUnionControl } from '../vo/VOUnionControl'

/** Sign-ins of the members fill the day's box for all. */
export class UnionSignInControl extends PartControl<UI_ViewUnionSignIn> {
  private readonly store = VOUnionControl.getInstance()

  override initOnceWhenOnShow(): void {
    this.redPoint(this.view.m_btn_signIn, () => this.store.canSignIn)
    this.view.m_btn_signIn.onClick(this, () => {
      if (this.store.canSignIn) SendSociaty.__cs__p_sociaty_rolesignin({})
    })
    this.view.m_item_signin_reward.onClick(this, () => {
      if (this.store.signInChest === 'can be claimed') SendSociaty.__cs__p_sociaty_rolereceivesigninprize({})
    })
  }

  protected override draw(): void {
    const { view } = this
    const { seriesSignInNum, daySignInSociatyID } = this.store.sociatySynData
    const {
      currLevel = 0,
      currSignInExp = 0,
      currPrizeID = 0,
      signinPlayer = [],
    } = this.store.unionSignInData ?? {}
    const next = SociatySignInSeriesNumTableDataUtils.getSiginSeriesNum(seriesSignInNum + 1)
    showBar(view.m_pro_sentiment, currSignInExp, this.store.signInGoal)
    showDrops(view.m_list_reward, SociatySignInPrizeTableData.getData(currPrizeID)?.prize ?? [])
    for (const part of [view, view.m_item_signin_reward]) part.c_state.page = this.store.signInChest
    view.m_txt_union_signIn_reward.text = word('union_sigin_box_name', currLevel + 1)
    view.m_txt_union_signIn_hint.text = word('union_sigin_in', seriesSignInNum)
    view.m_btn_signIn.title = daySignInSociatyID ? word('已签到') : word('人气+') + next?.addSignInExp
    view.m_btn_signIn.grayed = !!daySignInSociatyID
    view.c_today.pageIf('nobody', this.store.unionSignInData && !signinPlayer.length)
    view.m_list_union_people_signIn.fill(signinPlayer, (cell, player) => {
      showPlayer(cell, player)
      cell.m_txt_signin_num.text = word('union_sigin_in_num', player.seriesSignInNum)
    })
  }
}
