import { withCommas } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import { UI_ViewActivityTreasureHuntInfo } from '@/guicode/viewuicode/activity_treasurehunt'
import type { OddsLine } from '@/modules/activity_common_info/odds'
import { showOdds } from '@/modules/activity_common_info/SkinCommonInfoControl'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { ActivityLuckDrawPoolTableDataUtils } from '@/modules/utils/draws'
import type { StructLayerDrawLayerInfo } from '@/staticdata/cells'
import { single } from '@/utils/single'
import { sumOf } from '@/utils/sumOf'
import { treasureHuntScenes } from '../scenes'
import { signpostOf, VoTreasureHuntControl } from '../VoTreasureHuntControl'

/** From the outer one inwards, by their colours on the board: which of them lies outermost differs from floor to floor. */
const RINGS = [
  { name: 'treasure_ring_blue', quality: 2 },
  { name: 'treasure_ring_purple', quality: 3 },
  { name: 'treasure_ring_red', quality: 5 },
] as const

/** The rules, and the odds of each ring from the rows by which the server draws. */
export class ActivityTreasureHuntInfoControl extends EventPage<UI_ViewActivityTreasureHuntInfo> {
  static readonly getInstance = single(
    () => new ActivityTreasureHuntInfoControl(UI_ViewActivityTreasureHuntInfo, treasureHuntScenes.info),
  )

  protected override draw(): void {
    const rings = VoTreasureHuntControl.getInstance().rounds.at(-1)?.layerInfo ?? []
    showOdds(this.view.m_list_info, rings.flatMap(oddsOfRing))
  }
}

function oddsOfRing({ groupID, prizeIPoolD }: StructLayerDrawLayerInfo): OddsLine[] {
  const { layer, probability, protectNum } = signpostOf(groupID)!
  const { name, quality } = RINGS[layer - 1]
  const prizes = ActivityLuckDrawPoolTableDataUtils.getPoolPrize(prizeIPoolD) ?? []
  const total = sumOf(prizes, ({ weight }) => weight)
  return [
    { name: word(name), amount: '', quality },
    ...prizes.map(prize => {
      const item = VODropItemControl.getInstance().getVoItemByDropItem(prize)
      return {
        name: `${item?.getName()} x${withCommas(prize.dropNum)}`,
        icon: item?.getIcon(),
        amount: `${Number(((100 * prize.weight) / total).toFixed(2))}%`,
      }
    }),
    { name: word('treasure_odds_way_on', protectNum), amount: `${probability / 100}%` },
  ]
}
