/*
 * Has two faces, chosen in `draw` by whether the store holds a loan: the player's heroes to pick
 * one to lend, or the lent hero with its earnings, its time left and the list of borrowers.
 * Requests go out from clicks, and the result comes back through the store, whose "LOAN_CHANGE"
 * the panel watches. The countdown raises that same event at its end, so the end of a loan takes
 * the same path as a reply.
 */
import { word } from '@/globals/word'
import { UI_ViewUnionBorrowOutHero } from '@/guicode/viewuicode/game_union'
import { hint } from '@/modules/hint/hint'
import { ItemType } from '@/modules/item_datas/itemKinds'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { showHeroCard } from '@/modules/items/showHeroCard'
import { showItem } from '@/modules/panels/drops'
import { showGender } from '@/modules/panels/players'
import { type PTCL_T_Sociaty_War_BorrowHero, SendSociaty } from '@/modules/protocol/sociaty'
import { single } from '@/utils/single'
import { dropOfSetting } from '../dropOfSetting'
import { GuildPanel } from '../GuildPanel'
import { guildScenes } from '../scenes'
import { LOAN_CD, VoUnionBorrowHeroOutControl } from '../vo/VoUnionBorrowHeroOutControl'
import { askFirst, heroOf, quoted } from './lentHeroes'

/** Lends a hero to the guild, and shows what it earns there. */
export class UnionBorrowOutHeroControl extends GuildPanel<UI_ViewUnionBorrowOutHero> {
  static readonly getInstance = single(
    () => new UnionBorrowOutHeroControl(UI_ViewUnionBorrowOutHero, guildScenes.lend),
  )

  private readonly store = VoUnionBorrowHeroOutControl.getInstance()

  override initOnceWhenOnShow(): void {
    const { store } = this
    this.view.m_btn_reward.onClick(this, () => {
      // While `m_isRewardPrize` is unset, a press only explains itself. The request needs the
      // current loan, which is why this check has to come before `m_currHeros` is read.
      if (!store.m_isRewardPrize) hint('union_borrow_out_hero_reward_tips')
      else
        SendSociaty.__cs__p_sociaty_war_rolereceiveborrowoutheroprize({
          borrowHeroID: store.m_currHeros!.heroData.heroUUID,
        })
    })
  }

  override updateOnShow(): void {
    super.updateOnShow()
    this.watch(this.store, 'LOAN_CHANGE')
    this.keepFresh(() => this.store.requestRoleGetBorrowOutHero())
  }

  protected override draw(): void {
    const loan = this.store.m_currHeros
    // Undefined both without a loan and for a loan whose hero can't be created. Either case leads
    // to the choice of heroes.
    const hero = loan && heroOf(loan.heroData)
    this.view.c_state.pageIf('lent', hero)
    if (hero) this.drawLoan(hero, loan)
    else this.drawChoice()
  }

  private drawChoice(): void {
    // Quality decides first and level only breaks ties, so quality 5 at level 10 comes before
    // quality 4 at level 90. `toSorted` returns a new array and leaves the one from the item store
    // in its order.
    const heroes = (VOItemControl.getInstance().getItemsByType(ItemType.hero) as VOItemHero[]).toSorted(
      (a, b) => b.baseData.quality - a.baseData.quality || b.serverData.level - a.serverData.level,
    )
    this.view.m_hero_list.fill(heroes, (cell, hero) => {
      // The check goes by the hero's `id`, while the request to lend names the one owned copy by
      // its `uuid`.
      const wasLent = this.store.wasLent(hero.id)
      const lend = (): void =>
        SendSociaty.__cs__p_sociaty_war_roleborrowouthero({ heroUUID: hero.serverData.uuid })
      showHeroCard(cell.m_item_hero, hero)
      cell.m_item_hero.c_select.page = wasLent ? 'not allowed' : 'free'
      // A hero that was lent before shows no count, and its click gives a hint in place of the
      // question.
      cell.m_txt_num.text = wasLent
        ? ''
        : `${word('txt_borrow_num_info')} ${hero.levelData?.sociatyWarBorrowNum ?? 0}`
      cell.m_txt_name.text = hero.getName()
      cell.setClick(cell, () => {
        if (wasLent) hint('union_without_borrow_out_hero_tips')
        else askFirst(word('txt_affirm_borrow_out_hero_tips', quoted(hero.getName())), 'answer_lend', lend)
      })
    })
  }

  private drawLoan(hero: VOItemHero, { logs }: PTCL_T_Sociaty_War_BorrowHero): void {
    const { view, store } = this
    const byTime = dropOfSetting('sociaty_war_borrow_out_hero_time_prize')
    const byLoan = dropOfSetting('sociaty_war_borrow_out_hero_num_prize')
    const prize = `【${VODropItemControl.getInstance().getVoItemByDropItem(byLoan)?.getName()}】x${byLoan.dropNum}`
    showHeroCard(view.m_item_hero, hero)
    // A loan has earned nothing yet in its first hour.
    view.m_reward_item.visible = store.m_rewardNum > 0
    // The drop per unit of time is multiplied by the units earned: 20 a unit and 3 units show 60.
    // The spread makes a new object, so the drop that came from the setting keeps its own number.
    showItem(view.m_reward_item, { ...byTime, dropNum: byTime.dropNum * store.m_rewardNum })
    view.c_time.pageIf('over', store.m_isRewardPrize)
    view.m_txt_no_msg.visible = !logs.length
    view.m_item_borOutRoleInfo.fill(logs, (row, { borrowPlayerName, borrowPlayerSex }) => {
      showGender(row.m_item_gender, borrowPlayerSex)
      row.m_txt_info.text = word('txt_role_borrow_msg', `"${borrowPlayerName}"`, hero.getName(), prize)
    })
    // At zero the event makes the panel draw again, now from what the store says about a loan that
    // is over.
    this.countdown(view.m_txt_time_num, LOAN_CD, { ended: () => store.event('LOAN_CHANGE') })
  }
}
