/*
 * Shows a floating list of heroes on the top layer, outside the scene system. refreshHerosData
 * first loads the files of the view and then calls show, which makes the view once and afterwards
 * only gives it new data. Any scene that opens or closes, a new login or the close button takes it
 * off the stage again.
 */
import { LayerControl } from '@/common/layers/LayerControl'
import { filesOf } from '@/common/scene/filesOf'
import { SceneControl } from '@/common/scene/SceneControl'
import { PanelSubloadingControl } from '@/common/subloading/PanelSubloadingControl'
import { word } from '@/globals/word'
import { type UI_ItemCommonShowHero, UI_ViewCommonShowHeros } from '@/guicode/viewuicode/game_common_tips'
import { GameStateControl } from '@/modules/gamestate/GameStateControl'
import type { GameItem } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { ItemTableData } from '@/staticdata/items'
import { DisplayUtils } from '@/utils/DisplayUtils'
import { single } from '@/utils/single'

/** How the info page is entered from a list of what could be won. */
const FROM_LIST = 2

/** Floats a list of heroes above the panels, until one of them opens or closes. A tap on a hero opens its page. */
export class CommonHeroInfoControl {
  static readonly getInstance = single(() => new CommonHeroInfoControl())

  private m_viewRender: UI_ViewCommonShowHeros | undefined

  constructor() {
    GameStateControl.getInstance().on('EVENT_WHEN_RELOGIN', this, this.hide)
    // These listeners stay for the life of the object, so hide may be called before any view
    // exists, or when it is already off the stage.
    for (const event of ['EVENT_SCENE_OPEN', 'EVENT_SCENE_CLOSE'] as const)
      SceneControl.getInstance().on(event, this, this.hide)
  }

  refreshHerosData(heroes: readonly GameItem[]): void {
    // The view can only be created once its files are there, so showing waits for the end of
    // loading.
    PanelSubloadingControl.getInstance().start({
      getSubloadlist: () => filesOf(UI_ViewCommonShowHeros),
      onloadComplete: () => this.show(heroes),
    })
  }

  private show(heroes: readonly GameItem[]): void {
    this.m_viewRender ??= this.makeView()
    const view = this.m_viewRender
    // Done at each show and not in makeView, as the view is kept while the stage may change its
    // size.
    DisplayUtils.centerGObjectByStage(view)
    LayerControl.getInstance().addToTopUILayer(view)
    view.m_list_rewards.dataSource = heroes
    view.m_txt_tips.text = word('myth_hero_info_common_tips')
  }

  private hide(): void {
    // Only detached, not disposed: the next show uses the same view with its handlers.
    this.m_viewRender?.removeFromParent()
  }

  private makeView(): UI_ViewCommonShowHeros {
    const view = UI_ViewCommonShowHeros.createInstance()
    view.m_btn_close.onClick(this, this.hide)
    view.m_list_rewards.m_listItemRender = (_index: number, row: UI_ItemCommonShowHero, hero: GameItem) => {
      row.c_show_bg.page = 'with background'
      // A hero without an entry in the item table gets no icon, but its row stays and can be
      // tapped.
      row.m_loader_hero.url = ItemTableData.getData(hero.baseData.id)?.icon ?? ''
      row.setClick(row, () => go.heroInfo(hero, FROM_LIST))
    }
    return view
  }
}
