import { word } from '@/globals/word'
import { UI_ViewSevenDayLegend } from '@/guicode/viewuicode/activity_sevenday_legend'
import { showLegendOffer } from '@/modules/activity_totalday_recharege/legendOffer'
import {
  type HeroChoice,
  heroesOfQuality,
} from '@/modules/activity_totalday_recharege/panel_chooseghero/TotalDayChooseHeroControl'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { heroOf } from '@/modules/herocultivatemain/vos/heroLists'
import { SendRole } from '@/modules/protocol/role'
import { SevenDayLegendTableData } from '@/staticdata/funds'
import { single } from '@/utils/single'
import { sevenDayScenes } from './scenes'
import { VoSevenDayLegendControl } from './vos/VoSevenDayLegendControl'

/** A purchase a day with a prize by chance, and the chosen hero for enough of them. */
export class ActivitySevenDayLegendControl extends EventPage<UI_ViewSevenDayLegend> {
  static readonly getInstance = single(
    () => new ActivitySevenDayLegendControl(UI_ViewSevenDayLegend, sevenDayScenes.main),
  )

  private readonly store = VoSevenDayLegendControl.getInstance()

  protected override draw(): void {
    const { turn, selectedItem, buyCount, received } = this.store.serverdata!
    const row = SevenDayLegendTableData.getData(turn)!
    const isDue = this.store.isHeroDue
    const isEarned = received || isDue
    this.view.m_txt_line.visible = !isEarned
    showLegendOffer(this.view.m_item_offer, {
      heroId: selectedItem,
      info: isEarned ? '' : word('seven_day_info', row.guaranteedTimes),
      choice: received ? undefined : this.choiceOf(row),
      days: row.guaranteedTimes,
      bought: buyCount,
      step: isDue ? 'claim' : this.store.isCanBuy ? 'buy' : 'wait',
      rechargeID: row.rechargeIds[0],
      prizeTitle: word(isDue ? 'legend_offer_final' : 'seven_day_prizes'),
      prize: isDue ? this.store.duePrizes : row.rewards,
      chances: isDue ? undefined : row.probability,
      claim: () => SendRole.__cs__p_role_sevendaylegendgetprize({}),
    })
  }

  /** The turn's own heroes stand in front. */
  private choiceOf({ choosePool, itemQuality, exclude }: SevenDayLegendTableData): HeroChoice {
    return {
      heroes: () => [
        ...choosePool.flatMap(({ dropID }) => heroOf(dropID) ?? []),
        ...heroesOfQuality(...itemQuality).filter(({ id }) => !exclude.includes(id)),
      ],
      choose: selectedItem => SendRole.__cs__p_role_sevendaylegendselectprize({ selectedItem }),
      until: [this.store, 'LEGEND_CHANGE'],
    }
  }
}
