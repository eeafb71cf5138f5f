import { PanelSubloadingControl } from '@/common/subloading/PanelSubloadingControl'
import type { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import { GUARD_MS } from '@/modules/recharge/clickGuard'
import { Component } from '@/uikit/Component'
import type { Controller } from '@/uikit/Controller'
import { ListBase } from '@/uikit/ListBase'
import type { ScrollPane } from '@/uikit/ScrollPane'
import type { NodeGame } from './startGame'
import { tap } from './steps'
import { reachablePoint, type Target, targetsIn } from './targets'

const RED_POINT = 'img_point'
/** What stands on a button that gives something and asks for nothing. */
const OFFERS =
  /^(一键|全部|免费)?(领取|收获|签到|开启|打开|拆开)(奖励|宝箱)?( ?[×x]\d+)?$|^免费(?!赠礼|礼包)/m
/** The pages on which a prize shines that can be taken. */
const SHINING = /^(ready|box ready|ripe|claimable|can be claimed|to claim|free, to claim|prize waits)$/
/** What a player knows to tap, though it promises nothing: by the end of its path. */
const HABITS = [
  /ViewCommonTips.*btn_video$/,
  /(item_patrol|ViewPatrolReward > btn_ensure|ViewPatrolMain.*btn_(prize|receive))$/,
  /panel_stage > click$/,
  // Draws for an event's own coins, and the chest that gives back more than its stake.
  /(btn_bless|btn_star|ViewActivityWinterMain.*btn_play|(Train|LuckyStar).* > cell_\d+)$/,
  /Wishing.*(hero_card|choice_105|btn_conform|btn_gowish)$/,
  /ViewOceanAdventureMain.*(btn_draw|mask_stage_receive)$/,
  /ViewAdventureBigAwardChoose.*btn_choose$/,
  /draw_(skin|gem|rune)Draw > btn_extract$/,
  /ViewChristmas.*(item_sign_up > mask|btn_ad)$/,
  /(ViewTreasureHuntMain.*btn_(once|enter)|ViewCaptainTreasure.*btn_open)$/,
]
/** The sooner named, the rather taken. */
const WAYS_OUT = [
  /ViewOpen.*btn_skip$/,
  /(close|btn_back|btn_return)$/,
  /btn_canc\w+$/,
  /btn_(conf|ensure|ok|i_kown)\w*$/,
  /btn_pvp$/,
  /View\w+$/,
]
const MENUS = ['entrance_gifts', 'entrance_activities', 'btn_setting']
const HOME = 'pvpModerl'
const BLOCKED_MS = 40_000
const MOST_STEPS = 3000
const PATIENT_RETREATS = 15
const MOST_RETREATS = 60
/** Of a list's height, when its pages are turned. */
const STRIDE = 0.6

const shown = (sprite: Sprite): Sprite[] => sprite.drawOrder.filter(child => child.visible && child.alpha > 0)
const takesTaps = (sprite: Sprite): boolean => sprite.hasListener('click')
/** A sprite and what lies on it, without the buttons on it. */
const partsOf = (sprite: Sprite): Sprite[] => [
  sprite,
  ...shown(sprite).flatMap(child => (takesTaps(child) ? [] : partsOf(child))),
]
const pagesOf = (sprite: Sprite): string[] =>
  partsOf(sprite)
    .flatMap(({ owner }) => (owner as { controllers?: Controller[] } | undefined)?.controllers ?? [])
    .map(({ selectedPage }) => selectedPage)
const isPoint = ({ name }: Sprite): boolean => name === RED_POINT
/** A bare area takes the taps for what it lies on: there the point stands beside it. */
const hasPointBeside = (sprite: Sprite): boolean =>
  !shown(sprite).length &&
  shown(sprite.parent!).some(one => one.name === 'redpoint' && shown(one).some(isPoint))
const isLit = ({ sprite }: Target): boolean =>
  partsOf(sprite).some(isPoint) || pagesOf(sprite).includes('new badge') || hasPointBeside(sprite)
function shines({ sprite, path }: Target): boolean {
  // A hero is "ready" who has the cards for a level; their tab is lit only for new ones.
  const pages = path.includes('ViewHeroCultivateMain') ? /^new$/ : SHINING
  return pagesOf(sprite.name === 'click' ? sprite.parent! : sprite).some(page => pages.test(page))
}
const wordsOn = ({ sprite }: Target): string =>
  partsOf(sprite)
    .flatMap(part => (part as { text?: string }).text || [])
    .join('\n')
const paneOf = ({ owner }: Sprite): ScrollPane | undefined =>
  (owner instanceof Component && owner.scrollPane) || undefined
const everythingIn = (sprite: Sprite): Sprite[] => [sprite, ...shown(sprite).flatMap(everythingIn)]
/** A strip of icons still glides after a tap on its arrow: the next tap would hit a neighbour. */
const isGliding = (): boolean => everythingIn(stage).some(sprite => paneOf(sprite)?.moving)
/** Whether a panel is opening or closing. */
const isSpringing = (sprite: Sprite, depth = 3): boolean =>
  sprite.name.startsWith('View')
    ? !sprite.touchable
    : depth > 0 && shown(sprite).some(one => isSpringing(one, depth - 1))
/** A list takes the taps for its rows, wherever its own middle is. */
function rowsIn(sprite: Sprite, above = ''): Target[] {
  return shown(sprite).flatMap(child => {
    const path = [above, child.name].filter(Boolean).join(' > ')
    const isRow = (child.owner as Component | undefined)?.parent instanceof ListBase && !takesTaps(child)
    const at = isRow && reachablePoint(child)
    return [...(at ? [{ sprite: child, path, at }] : []), ...rowsIn(child, path)]
  })
}
const isList = ({ sprite }: Target): boolean => (sprite.owner ?? sprite.parent?.owner) instanceof ListBase
const liesIn = (sprite: Sprite | null | undefined, around: Sprite): boolean =>
  !!sprite && (sprite === around || liesIn(sprite.parent, around))

/** Follows every red point, and takes what is free. Knows no feature, and buys nothing. */
export class Collector {
  readonly lastTaps: string[] = []
  onTap: ((what: string) => void) | undefined

  private readonly tried = new Set<string>()
  private readonly pagesSeen = new Map<string, number>()
  /** The red point that led here. */
  private lead = ''
  private readonly followed = new Set<string>()
  /** The last red point, until a step is taken back. */
  private cameBy = ''
  private lastTaken = ''

  /** `gains` counts up whenever the player gets something: a button that has paid is tapped again. */
  constructor(
    private readonly game: NodeGame,
    private readonly gains: () => number,
  ) {}

  /** From anywhere, through all that is lit, to the home page. Tells whether that brought anything. */
  async collect(): Promise<boolean> {
    const before = this.gains()
    this.tried.clear()
    this.followed.clear()
    this.pagesSeen.clear()
    let retreats = 0
    for (let step = 0; step < MOST_STEPS; step++) {
      const targets = await this.targets()
      if (await this.advance(targets)) retreats = 0
      else if (!(await this.retreat(targets, retreats++))) return this.gains() > before
    }
    throw new Error('The red points have no end.')
  }

  /** Closes whatever is open, and all that greets the player then. */
  async goHome(): Promise<void> {
    do {
      await this.game.wait(600)
      await this.game.until('what still loads', () => !PanelSubloadingControl.getInstance().isLoading)
      await this.game.wait(200)
    } while (await this.backTo(HOME))
  }

  /** Closes what lies over a thing. Tells whether anything did. */
  async backTo(name: string): Promise<boolean> {
    let retreats = 0
    while (await this.retreat(await this.targets(), retreats, name)) retreats++
    return retreats > 0
  }

  /** Taps a thing, and pages through the lists of the screen until it can. False: it isn't there. */
  async reach(name: string): Promise<boolean> {
    const tapIt = async (): Promise<boolean> => {
      const target = (await this.targets()).find(({ sprite }) => sprite.name === name)
      if (!target) return false
      await this.tap(target)
      // What it opens may spring up a moment later.
      await this.game.wait(500)
      return true
    }
    if (await tapIt()) return true
    for (const pane of everythingIn(stage).flatMap(sprite => paneOf(sprite) ?? []))
      for (let y = 0; y < pane.contentHeight && pane.contentHeight > pane.viewHeight + 1; ) {
        pane.scrollY = y
        await this.game.wait(66)
        if (await tapIt()) return true
        y += pane.viewHeight * STRIDE
      }
    return false
  }

  /** The names of what is lit on the home page, and in its menus. */
  async redPoints(): Promise<string[]> {
    const lit = async () => (await this.targets()).filter(isLit)
    const names: string[] = []
    for (const target of await lit()) {
      const { name } = target.sprite
      if (!MENUS.includes(name)) names.push(name)
      else {
        await this.tap(target)
        names.push(`${name} (${(await lit()).map(({ sprite }) => sprite.name).join(' ')})`)
        await this.backTo(HOME)
      }
    }
    return names
  }

  private async advance(targets: readonly Target[]): Promise<boolean> {
    const untried = (one: Target) => !this.tried.has(this.keyOf(one, this.lead))
    const offer =
      targets.find(
        one => (OFFERS.test(wordsOn(one)) || HABITS.some(habit => habit.test(one.path))) && untried(one),
      ) ?? targets.find(one => shines(one) && untried(one))
    if (offer) return this.take(offer, this.keyOf(offer, this.lead))

    const lit = targets.filter(one => isLit(one) && !this.tried.has(this.keyOf(one)))
    const scrolls = everythingIn(stage).filter(
      one => paneOf(one) && targets.some(({ sprite }) => liesIn(sprite, one)),
    )
    const lists = scrolls.filter(one => paneOf(one)!.contentHeight > paneOf(one)!.viewHeight + 1)
    const inList = lit.find(({ sprite }) => lists.some(list => liesIn(sprite, list)))
    if (inList) return this.follow(inList)
    // A page is read to its end before the next tab is chosen.
    if (await this.turnPage(lists, 'Y', this.lead)) return true
    if (!lit.length) return this.turnPage(scrolls, 'X', '')
    this.lead = this.keyOf(lit[0])
    return this.follow(lit[0])
  }

  /** A menu closes when one of its lines is chosen: what led to a new red point is worth another visit. */
  private async follow(target: Target): Promise<true> {
    const key = this.keyOf(target)
    if (!this.followed.has(key)) this.tried.delete(this.cameBy)
    this.followed.add(key)
    this.cameBy = key
    return this.take(target, key)
  }

  private keyOf(target: Target, lead = ''): string {
    const { path, sprite } = target
    const row = lead && !/^(drifting|panel)_/.test(sprite.name) && sprite.parent?.y
    return [lead, path, wordsOn(target).replace(/[\d:天时分秒小]/g, ''), row, ...this.cellOf(sprite)].join()
  }

  /** Things with a name of their own may move; rows differ only by their place. */
  private cellOf({ name, x, y }: Sprite): number[] {
    return /^(entrance|event|drifting|btn|tab|panel)_/.test(name) ? [] : [Math.round(x), Math.round(y)]
  }

  private async take(target: Target, key: string): Promise<true> {
    const before = this.gains()
    await this.tap(target)
    if (this.gains() === before) this.tried.add(key)
    // Packs refuse a second purchase that comes too soon.
    else if (/ (gear|gift)_/.test(target.path)) await this.game.hide(GUARD_MS)
    // A draw may ask for a choice first, and is then tapped again.
    if (target.path.endsWith('btn_choose')) this.tried.delete(this.lastTaken)
    this.lastTaken = key
    return true
  }

  private async turnPage(scrolls: readonly Sprite[], axis: 'X' | 'Y', lead: string): Promise<boolean> {
    for (const sprite of scrolls) {
      const pane = paneOf(sprite)!
      const [view, all] =
        axis === 'X' ? [pane.viewWidth, pane.contentWidth] : [pane.viewHeight, pane.contentHeight]
      const key = [lead, sprite.name, sprite.parent?.name, axis].join()
      const page = this.pagesSeen.get(key) ?? 0
      const stride = view * STRIDE
      if (all <= view + 1 || (page - 1) * stride >= all - view) continue
      this.pagesSeen.set(key, page + 1)
      pane[`scroll${axis}`] = page * stride
      await this.game.wait(66)
      return true
    }
    return false
  }

  /** One step towards home. False: this is home. */
  private async retreat(targets: readonly Target[], count: number, goal = HOME): Promise<boolean> {
    if (count > MOST_RETREATS) throw new Error('There is no way home.')
    this.cameBy = ''
    const named = (name: RegExp) => targets.findLast(({ path }) => name.test(path))
    if (targets.some(({ path }) => path.includes(goal))) return false
    // A box with a choice comes back at every arrival, until something is chosen.
    const choice = targets.find(({ path }) => path.includes('ViewChooseBox > list_options'))
    if (choice) {
      await this.tap(choice)
      await tap(this.game, 'ViewChooseBox > btn_confirm')
      return true
    }
    const ways = WAYS_OUT.flatMap(name => named(name) ?? [])
    // Where those lead nowhere, anything else may.
    const way =
      count < PATIENT_RETREATS ? ways[0] : [...ways, ...targets].at(count % (ways.length + targets.length))
    await (way ? this.tap(way) : this.game.wait(400))
    return true
  }

  private async tap(target: Target): Promise<void> {
    this.lastTaps.push(
      `${target.path
        .split(' > ')
        .slice(2)
        .filter(name => !/^(view_container|ViewGameHome)$/.test(name))
        .join(' > ')} ${wordsOn(target).slice(0, 20).replaceAll('\n', ' ')}`,
    )
    this.onTap?.(this.lastTaps.at(-1)!)
    this.lastTaps.splice(0, this.lastTaps.length - 12)
    await this.game.tap(target.at)
    await this.game.wait(130)
    for (let waited = 0; waited < 1000 && (isSpringing(stage) || isGliding()); waited += 66)
      await this.game.wait(66)
  }

  private async targets(): Promise<Target[]> {
    for (let waited = 0; waited < BLOCKED_MS; waited += 200) {
      const targets = [...targetsIn(stage, '').filter(one => !isList(one)), ...rowsIn(stage)]
      // While a dialog springs up, only the mask behind it takes taps.
      if (targets.length > 1 || (targets.length && waited >= 600)) return targets
      await this.game.wait(200)
    }
    throw new Error('The screen stays blocked.')
  }
}
