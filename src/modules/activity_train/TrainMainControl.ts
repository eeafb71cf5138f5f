import { word } from '@/globals/word'
import { UI_ViewTrainMain } from '@/guicode/viewuicode/activity_train'
import { type Cell, FloorBoard } from '@/modules/activity_lucky_star/FloorBoard'
import { LuckyStarTipsControl } from '@/modules/activity_lucky_star/panel_lucky_star_hall/LuckyStarTipsControl'
import { showFreeGear } from '@/modules/activity_lucky_star/panel_lucky_star_recharge/LuckySatrRechargeControl'
import type { VoLuckyStarData } from '@/modules/activity_lucky_star/vos/VoLuckyStarData'
import { openEvent, shownEvent } from '@/modules/activitys/events'
import { freeOf, type Gear } from '@/modules/activitys/gears'
import { playDrawSound } from '@/modules/activitys/kit/drawSounds'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { trainScenes } from './scenes'
import { suppliesOf, TRAINS } from './trains'

/** A wagon of crates, and the cannon that blasts them open. */
export class TrainMainControl extends FloorBoard<UI_ViewTrainMain> {
  static readonly getInstance = single(() => new TrainMainControl(UI_ViewTrainMain, trainScenes.main))

  /** Several are in the air when all crates are opened at once: they take turns. */
  private shots = 0

  protected gears(): Gear[] {
    const { other } = this
    return [...suppliesOf(this.activity.clientType), ...freeOf(other ? suppliesOf(other) : [])]
  }

  override initOnceWhenOnShow(): void {
    super.initOnceWhenOnShow()
    this.view.m_btn_supply.onClick(this, this.openShop)
    this.view.m_btn_other.onClick(this, () => {
      const { other } = this
      this.hideScene()
      if (other) openEvent(other)
    })
  }

  /** The newcomers' train may run beside the usual one, and home has one entrance for both. */
  private get other(): number | undefined {
    return TRAINS.find(train => train !== this.activity.clientType && shownEvent(train))
  }

  protected override draw(): void {
    super.draw()
    showFreeGear(this.view.m_btn_ad, this.gears())
    this.view.m_btn_other.visible = !!this.other
    for (const bullet of this.bullets) bullet.visible = false
  }

  private get bullets() {
    const { m_bullet0, m_bullet1, m_bullet2 } = this.view
    return [m_bullet0, m_bullet1, m_bullet2]
  }

  protected override oneKeyQuestion() {
    return { text: word('txt_train_onKey_find_tips'), notToday: word('txt_train_not_reminder') }
  }

  protected announce(floor: VoLuckyStarData): void {
    LuckyStarTipsControl.getInstance().openScene({
      title: word('txt_train_next_tip1'),
      line: word('txt_train_next_tip2', floor.m_floorNum),
      button: word('txt_train_continue'),
      floor,
      closed: () => this.view.t_drive.play(),
    })
  }

  /** The cannon turns to a crate and shoots. */
  protected override approach(cell: Cell): number {
    const { m_launcher: cannon, m_item_list: list, m_explosion: blast, t_fire, t_explode } = this.view
    const bullet = this.bullets[this.shots++ % this.bullets.length]
    const from = { x: cannon.x + cannon.width / 2, y: cannon.y + cannon.height / 2 }
    const to = { x: list.x + cell.x + cell.width / 2, y: list.y + cell.y + cell.height / 2 }
    const speed = setting('train_bullet_speed')
    const ms = Math.floor((1000 * Math.hypot(to.x - from.x, to.y - from.y)) / speed)
    cannon.rotation = (Math.atan2(to.x - from.x, from.y - to.y) * 180) / Math.PI
    t_fire.play()
    playDrawSound('tick')
    bullet.setXY(from.x - bullet.width / 2, from.y - bullet.height / 2).visible = true
    this.cues.move(bullet, { x: to.x - bullet.width / 2, y: to.y - bullet.height / 2 }, ms, 'circIn', () => {
      bullet.visible = false
      blast.setXY(to.x - blast.width / 2, to.y - blast.height / 2)
      t_explode.play()
    })
    return ms
  }
}
