import { PanelControl } from '@/common/scene/PanelControl'
import { SceneControl } from '@/common/scene/SceneControl'
import { pickerScenes } from '@/modules/common_choose_hero/scenes'
import { runeStoneScenes } from '@/modules/game_rune_stone/scenes'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { MysticRealmSeasonTableData } from '@/staticdata/pve'
import type { Component } from '@/uikit/Component'
import { VOMythicPlusControl } from './vos/VOMythicPlusControl'
import type { VOMythicPlusSyncData } from './vos/VOMythicPlusSyncData'

/** Pages of others that are opened for a key's team. */
const TEAM_PAGES: readonly number[] = [pickerScenes.gems.id, runeStoneScenes.main.id]

/** A screen of mythic plus. It follows the mode's data and the bag, and closes when the season ends. */
export abstract class MythicPanel<View extends Component> extends PanelControl<View> {
  protected readonly store = VOMythicPlusControl.getInstance()
  private seasonEnd = 0

  /** No screen opens before the first data. */
  protected get data(): VOMythicPlusSyncData {
    return this.store.mythicPlusData!
  }

  protected get season(): MysticRealmSeasonTableData {
    return this.data.seasonTableData!
  }

  override updateOnShow(): void {
    this.seasonEnd = this.data.endTime
    this.hear(this.store, 'MYTHIC_CHANGE', this.followData)
    this.watch(VOItemControl.getInstance(), 'ITEM_CHANGE')
  }

  /** The server tells of a new season as its first day begins. */
  private followData(): void {
    if (this.data.endTime === this.seasonEnd) return void this.redraw()
    closeTeamPages()
    this.hideScene()
  }
}

function closeTeamPages(): void {
  const scenes = SceneControl.getInstance()
  for (const page of scenes.scenes().filter(({ sceneId }) => TEAM_PAGES.includes(sceneId))) {
    scenes.popBoxesOn(page)
    page.hideScene()
  }
}
