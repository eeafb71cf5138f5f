import { LayerControl } from '@/common/layers/LayerControl'
import { SceneControl } from '@/common/scene/SceneControl'
import { VibrateControl } from '@/common/vibrate/VibrateControl'
import { stage } from '@/engine/Stage'
import { Component } from '@/uikit/Component'
import { root } from '@/uikit/root'
import { Relation, type UIObject } from '@/uikit/UIObject'
import { TweenControl } from '@/uikit/uikit_extension_core/tween/TweenControl'
import { single } from '@/utils/single'
import { PveMapControl } from '../map/PveMapControl'
import { ViewPveContainer } from '../ViewPveContainer'
import { VOPveControl } from '../vos/VOPveControl'

/** In the configuration of shakes. */
const FIELD_SHAKE = 4

/** The two roots of what a battle shows: the field, and over it the one for panels. Both last as long as the game. */
export class BattleScreen {
  static readonly getInstance = single(() => new BattleScreen())

  readonly m_viewPveContainer = new ViewPveContainer()
  /** As large as the UI root. Taps pass through where it is empty. */
  readonly m_viewGamePve = wholeScreen('viewGamePve')

  /** Keeps the field in the middle of the screen. */
  private readonly fieldHolder = wholeScreen('field')
  private rateBefore = stage.frameRate

  constructor() {
    // In a wide window a shake would spill over the game's edge.
    this.fieldHolder.displayObject.clip = true
    this.fieldHolder.displayObject.addChild(this.m_viewPveContainer)
    this.m_viewPveContainer.centerX = this.m_viewPveContainer.centerY = 0
  }

  enter(): void {
    const map = PveMapControl.getInstance().tiledMap
    if (map)
      this.m_viewPveContainer.drawMap(map, VOPveControl.getInstance().m_voPveBattleEnterInfo.mapTexture)
    LayerControl.getInstance().addToUILayer(this.fieldHolder)
    LayerControl.getInstance().addToUILayer(this.m_viewGamePve)
    this.rateBefore = stage.frameRate
    stage.frameRate = 'fast'
    // The blow that takes the last life pauses the game, and must shake all the same.
    TweenControl.getInstance().addNoStopTween(VibrateControl.getInstance())
  }

  exit(): void {
    TweenControl.getInstance().removeNoStopTween(VibrateControl.getInstance())
    VibrateControl.getInstance().removeVibrate(this.m_viewPveContainer)
    stage.frameRate = this.rateBefore
    this.m_viewGamePve.removeFromParent()
    SceneControl.getInstance().removePanels()
    this.fieldHolder.removeFromParent()
  }

  /** Above the field; -1 means above the other panels too. */
  addUIToPve(child: UIObject, index = -1): void {
    this.m_viewGamePve.addChildAt(child, index)
  }

  shake(count: number, delayMs: number): void {
    VibrateControl.getInstance().addVibrate(this.m_viewPveContainer, count, delayMs, FIELD_SHAKE)
  }
}

function wholeScreen(name: string): Component {
  const made = new Component()
  made.name = name
  made.displayObject.passThrough = true
  made.relate(root, Relation.size)
  return made
}
