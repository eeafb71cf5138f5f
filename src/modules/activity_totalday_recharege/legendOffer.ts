import { word } from '@/globals/word'
import type { UI_ItemChosenHero, UI_ItemLegendOffer } from '@/guicode/viewuicode/activity_totalday_gift'
import { showCard } from '@/modules/herocultivatemain/heroCard'
import { HeroEntry, openHeroInfo } from '@/modules/herocultivatemain/heroWays'
import { heroOf } from '@/modules/herocultivatemain/vos/heroLists'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { showItem } from '@/modules/panels/drops'
import { priceOf } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { type HeroChoice, TotalDayChooseHeroControl } from './panel_chooseghero/TotalDayChooseHeroControl'

// What the events that are played for a hero show alike.

export interface ChosenHero {
  /** 0 while there is none. */
  readonly heroId: number
  readonly info: string
  /** None: it can't be changed any more, or none is to be had. */
  readonly choice?: HeroChoice
}

export const chooseHero = ({ choice }: ChosenHero): void =>
  choice && TotalDayChooseHeroControl.getInstance().showScene(choice)

export function showChosenHero(view: UI_ItemChosenHero, chosen: ChosenHero): void {
  const hero = chosen.heroId ? heroOf(chosen.heroId) : undefined
  view.c_chooseHero.page = hero ? 'chosen' : chosen.choice ? 'none' : 'only gifts'
  view.m_txt_name.text = hero?.getName() ?? word(chosen.choice ? 'legend_offer_choose' : 'legend_offer_daily')
  view.m_txt_info.text = chosen.info
  view.m_btn_qiehuan.visible = view.m_hero_card_add.visible = !!chosen.choice
  view.m_btn_qiehuan.title = word(hero ? 'legend_offer_change' : 'legend_offer_pick')
  for (const button of [view.m_btn_qiehuan, view.m_hero_card_add])
    button.setClick(view, () => chooseHero(chosen))
  if (!hero) return
  showCard(view.m_item_card, hero)
  // Its level may be what the event asks for, so the player's own can be raised there.
  view.m_item_card.setClick(view, () => openHeroInfo(hero, hero.isMe ? HeroEntry.own : HeroEntry.preview))
}

export interface LegendOffer extends ChosenHero {
  readonly days: number
  readonly bought: number
  readonly step: UI_ItemLegendOffer['c_step']['page']
  readonly rechargeID: number
  readonly prizeTitle: string
  readonly prize: readonly Drop[]
  /** In percent, for each prize. */
  readonly chances?: readonly number[]
  claim(): void
}

/** A player who wants to buy without a hero is led to choose one, if there is a choice. */
export function showLegendOffer(view: UI_ItemLegendOffer, offer: LegendOffer): void {
  const { bought, rechargeID, chances } = offer
  showChosenHero(view.m_item_hero, offer)
  view.m_list_every_day.fill(
    Array.from({ length: offer.days }, (_, at) => at),
    (cell, at) => {
      cell.m_txt_day.text = at + 1
      cell.c_type.page = at < bought ? 'done' : at === bought ? 'next' : 'ahead'
    },
  )
  view.m_txt_prize.text = offer.prizeTitle
  view.m_list_reward.fill(offer.prize, (cell, prize, at) => {
    showItem(cell, prize)
    cell.m_txt_info.text = chances ? `${chances[at]}%` : ''
  })
  view.c_step.page = offer.step
  view.m_btn_buy.title = priceOf(rechargeID)
  view.m_btn_buy.setClick(view, () =>
    offer.heroId || !offer.choice ? RechargeControl.getInstance().buy(rechargeID) : chooseHero(offer),
  )
  view.m_btn_get.setClick(view, offer.claim)
}
