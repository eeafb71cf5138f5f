import { SceneControl } from '@/common/scene/SceneControl'
import { TypeGameRollConst as Roll } from '@/consts/TypeGameRollConst'
import { frameLoop } from '@/engine/FrameLoop'
import { Point } from '@/engine/Point'
import { stage } from '@/engine/Stage'
import type { StageEvent } from '@/engine/StageEvent'
import {
  UI_ItemBullet,
  UI_ItemHurtNumber,
  UI_ItemMonster,
  UI_ViewGameRoll,
} from '@/guicode/viewuicode/miniGame_main'
import { StateGameLaunch } from '@/modules/gamestate/state/StateGameLaunch'
import { showBone } from '@/modules/miniGame/figures'
import { MiniGamePanel } from '@/modules/miniGame/MiniGamePanel'
import { play } from '@/modules/miniGame/play'
import { miniGameScenes } from '@/modules/miniGame/scenes'
import type { Level } from '@/modules/miniGame/vos/VoMiniGameControl'
import {
  CSVGameRollBuffGroupTableData,
  CSVGameRollBuffTableData,
  type CSVGameRollHeroTableData,
} from '@/staticdata/minigames'
import { RandomUtils } from '@/utils/RandomUtils'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { type Bullet, type Monster, RollGame } from './RollGame'
import { RollHero } from './RollHero'
import { Shown } from './Shown'

/** After a longer gap the game goes on where it stood. */
const LONGEST_STEP_MS = 50
const MOST_NUMBERS = 12
const END_MS = 500

/** Shows a roll game, and moves its hero with the finger. */
export class GameRollControl extends MiniGamePanel<UI_ViewGameRoll> {
  static readonly getInstance = single(() => new GameRollControl(UI_ViewGameRoll, miniGameScenes.roll))

  csvHero!: CSVGameRollHeroTableData
  /** For developers: the level doesn't end, and outlines show how far blasts reach. */
  isTest = false
  game!: RollGame

  private monsters!: Shown<Monster, UI_ItemMonster>
  private bullets!: Shown<Bullet, UI_ItemBullet>
  private readonly numbers: UI_ItemHurtNumber[] = []
  private shownBuffs = ''
  private usualRate = stage.frameRate

  override initOnceWhenOnShow(): void {
    super.initOnceWhenOnShow()
    const { view } = this
    for (const type of ['mousedown', 'mousemove']) view.m_mask.on(type, this, this.follow)
    this.monsters = new Shown(view.m_pool, () => UI_ItemMonster.createInstance(), dressMonster)
    this.bullets = new Shown(
      view.m_bullets,
      () => UI_ItemBullet.createInstance(),
      (item, { csvSkill }) => {
        item.m_loader_icon.url = csvSkill.icon
      },
    )
  }

  override updateOnShow(): void {
    this.usualRate = stage.frameRate
    stage.frameRate = 'fast'
    super.updateOnShow()
  }

  override updateOnHide(): void {
    super.updateOnHide()
    stage.frameRate = this.usualRate
    this.monsters.follow(new Set())
  }

  /** A won level may have brought a new hero, so the next one begins with the choice. */
  protected override goOn(level: Level): void {
    this.hideScene()
    play(level)
  }

  protected setUp(): void {
    this.game = new RollGame(this.m_levelData.gameLeve, new RollHero(this.csvHero), this.isTest)
    this.game.onHit = (monster, damage, isCritical) => this.showHit(monster, damage, isCritical)
    if (this.isTest) this.outlineBlasts()
    this.showGame()
    this.view.t_show.play()
    this.after(this.view.t_show.duration, () => frameLoop.add(this))
  }

  protected override endGame(): void {
    super.endGame()
    frameLoop.remove(this)
  }

  advance(ms: number): void {
    const { game } = this
    // What lies over the road, such as the news of a broken line, keeps the finger from it.
    if (SceneControl.getInstance().getLastScene() !== this.scene) return
    game.refresh(Math.min(ms, LONGEST_STEP_MS))
    this.showGame()
    if (!game.outcome) return
    this.endGame()
    this.gameOver(game.outcome === 'won', END_MS)
  }

  private async outlineBlasts(): Promise<void> {
    // The build leaves out what follows.
    if (!import.meta.env.DEV || !StateGameLaunch.m_show_gm) return
    const { DrawTestControl } = await import('@/modules/draw_test/DrawTestControl')
    const outlines = DrawTestControl.getInstance()
    outlines.addToTestLayer = shape => this.view.m_bullets.displayObject.addChild(shape)
    this.game.onBlast = ({ x, y }, range) => outlines.DrawCircleMiniGame(x, y, range)
  }

  private follow({ stageX, stageY }: StageEvent): void {
    this.game.moveTo(this.view.m_pool.displayObject.globalToLocal(new Point(stageX, stageY)).x)
    this.showHero()
  }

  private showGame(): void {
    const { view, game } = this
    this.monsters.follow(game.monsters)
    this.bullets.follow(game.bullets)
    // Fast ones overtake others, and whoever is nearer stands in front.
    for (const monster of game.monsters) this.monsters.viewOf(monster)!.sortingOrder = monster.y
    view.m_txt_remain.text = game.monsterWave.length
    view.m_txt_kill.text = game.hero.killNum
    view.m_txt_time.text = TimeUtils.formater10(game.time / 1000)
    this.showHero()
    this.updateBuffIcon()
  }

  private showHero(): void {
    const { m_item_player: figure, m_pool: road } = this.view
    figure.x = road.x + this.game.x - figure.width / 2
    showBone(figure.m_item_bone, this.game.hero.csvHeroLevel?.boneId.boneID ?? 0)
  }

  private updateBuffIcon(): void {
    const groups = [...this.game.hero.buffGroups]
    if (groups.join() === this.shownBuffs) return
    this.shownBuffs = groups.join()
    if (this.game.time) this.view.m_item_player.t_buff.play()
    this.view.m_list_skill.fill(groups, (icon, [id, count]) => {
      icon.m_loader_icon.url = CSVGameRollBuffGroupTableData.getData(id)?.icon ?? ''
      icon.m_txt_num.text = count
    })
  }

  private showHit(monster: Monster, damage: number, isCritical: boolean): void {
    const shown = this.monsters.viewOf(monster)
    if (shown) shown.m_txt_hp.text = Math.max(0, monster.hp)
    if (monster.hp <= 0) this.sound(monster.csvMonster.portableSkill ? 'grow' : 'falls')
    const number =
      this.numbers.length < MOST_NUMBERS ? UI_ItemHurtNumber.createInstance() : this.numbers.shift()!
    this.numbers.push(number)
    this.view.m_bullets.addChild(number)
    number.c_type.pageIf('critical', isCritical)
    number.m_txt_normal.text = number.m_txt_crit.text = damage
    number.setXY(
      monster.x - number.width / 2 + RandomUtils.randomMinMaxInt(-30, 30),
      monster.y - number.height,
    )
    number.t_move.play()
  }
}

function dressMonster(item: UI_ItemMonster, { csvMonster, hp }: Monster): void {
  item.c_type.page =
    csvMonster.type === Roll.monster.special
      ? 'gift'
      : csvMonster.type === Roll.monster.boss
        ? 'boss'
        : 'monster'
  item.m_txt_hp.text = hp
  item.m_loader_monster.url = CSVGameRollBuffTableData.getData(csvMonster.portableSkill)?.icon ?? ''
  showBone(item.m_item_bone, csvMonster.bone.boneID)
}
