import { Dispatcher } from '@/engine/Dispatcher'
import { areRunesOpen } from '@/modules/game_rune_stone/runeStoneWays'
import { perRole } from '@/modules/gamestate/perRole'
import { BagKind, type Drop } from '@/modules/item_datas/itemKinds'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { game } from '@/modules/utils/game'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'

/** Runes of the old kind, which wait to become rune stones. */
export class VoRuneConvertControl extends Dispatcher<'RUNES_CONVERTED'> {
  static readonly getInstance = single(() => new VoRuneConvertControl())

  readonly role = perRole(() => ({
    /** The tips have been shown. */
    isPop: false,
    /** What the conversion that was asked for last brings; its reply doesn't tell. */
    newRune: [] as readonly Drop[],
  }))

  get oldRunes(): RealItem[] {
    return VOItemControl.getInstance().getItemsByBagType(BagKind.oldRunes)
  }

  /** The tips lead to the rune stones, so they wait until those are open too. */
  popCondition(): boolean {
    const isOpen = areRunesOpen() && game.level() >= setting('summoner_level_open_rune')
    return isOpen && !this.role.isPop && this.oldRunes.length > 0
  }
}
