import { browser } from '@/engine/browser'
import type { Handler } from '@/engine/Callback'
import { ImageSprite } from '@/engine/ImageSprite'
import { loader } from '@/engine/Loader'
import { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import { TextSprite } from '@/engine/TextSprite'
import type { Texture, TexturePart } from '@/engine/Texture'
import { timer } from '@/engine/Timer'
import { PageGlobals } from '@/globals/PageGlobals'
import { LoadingGraphics } from '@/LoadingGraphics'
import { single } from '@/utils/single'
import { tapAway } from './askAgain'
import { type Film, openingPictures } from './openingPictures'
import { hints, labels, say } from './openingTexts'

/** Pixels of the screen's small pictures for each point. */
const SCALE = 2
const BAR_MARGIN = 40
/** The background is taller than the design, so that tall phones show more of it. */
const ABOVE = 125
const FRAME_MS = 120
const HINT_MS = 4000
/** Whoever has waited so long is offered a fresh start. */
const PATIENCE_MS = 8000
const OUTLINE = '#330000'

/**
 * What the player sees from the first moment on, until the game's first screen takes it away. Whatever
 * loads meanwhile tells its progress here. It needs no package, no table and no view class.
 */
export class OpeningScreen {
  static readonly getInstance = single(() => new OpeningScreen())

  readonly pictures = openingPictures()
  /** Once the screen is gone, loads show their progress elsewhere. */
  isGone = false
  /** The bar's share that earlier loads have filled. */
  filled = 0

  private readonly background = new Sprite()
  private readonly groove = new ImageSprite()
  private readonly bar = new ImageSprite()
  private readonly percent = new TextSprite({ size: 30, bold: true, color: '#ffffff', stroke: [2, OUTLINE] })
  private readonly hint = new TextSprite({ size: 20, color: '#ffffff', stroke: [4, '#0d1533'] })
  private hintIndex = 0
  private clearing: Sprite | undefined
  private readonly spinner = new LoadingGraphics()

  /** The picture behind it all, also of the title screen. Once freed, it comes back where it is drawn again. */
  get scene(): Texture | undefined {
    return picture(this.pictures.scene, stage.designWidth)
  }

  /** Puts the screen on the stage; its pictures are loaded. Calls `shown` within the frame that first draws it. */
  show(shown: Handler): void {
    const { background } = this
    background.name = 'opening'
    background.addChild(new ImageSprite(this.scene))
    // Within the castle's gate.
    background.addChild(this.spinner).pos(320, 693)
    this.image(this.pictures.strip, 0, 1025)
    this.image(this.pictures.notice, 66.5, 1165)
    this.beginWait()
    if (browser.isConchApp ? PageGlobals.isOnAndroid() : PageGlobals.is4399Game()) this.addAgeMark()
    this.addVersion()
    this.addBar()
    this.addHints()
    this.place()
    stage.on('resize', this, this.place)
    background.getReady(() => {
      // At the bottom: other things may stand on the stage by now.
      if (!this.isGone) stage.addChildAt(background, 0)
      timer.atFrameEnd(this, shown)
    })
    for (const film of this.pictures.films) this.fetchFilm(film)
  }

  /** Counts anew how long the player has waited: on the title screen nobody waits. */
  beginWait(): void {
    this.clearing?.destroy()
    // The native app keeps no files that could be stale.
    if (!this.isGone && !browser.isConchApp) timer.once(PATIENCE_MS, this, this.addClearing)
  }

  /** A load has moved the bar by so much of what was left. The next one goes on from there. */
  fill(share: number): void {
    this.filled += (1 - this.filled) * share
  }

  /** Moves the bar: so many of so many are loaded. */
  progress(done: number, total: number): void {
    if (this.isGone) return
    const { groove, bar, percent } = this
    const width = groove.width * (this.filled + (1 - this.filled) * (done / total))
    bar.width = width > groove.width ? 0 : width
    bar.visible = bar.width > 0
    percent.text = `${Math.floor((bar.width / groove.width) * 100)}%`
    percent.pos((groove.width - percent.textWidth) / 2, (groove.height - percent.textHeight) / 2)
  }

  /** Takes the screen away, for good. */
  remove(): void {
    if (this.isGone) return
    this.isGone = true
    stage.off('resize', this, this.place)
    timer.clearAll(this)
    this.background.destroy()
    // A frame later, because the one that shows home for the first time has enough to do.
    timer.once(1, this, () => {
      const { films, files } = this.pictures
      for (const url of [...files, ...films.map(({ sheet }) => `${sheet}.png`)]) loader.freeTexture(url)
    })
  }

  private place(): void {
    const { designWidth, designHeight, width, height } = stage
    this.background.size(width, height)
    this.background.pos((width - designWidth) / 2, (height - designHeight) / 2 - ABOVE)
  }

  private image(url: string, x: number, y: number): void {
    this.background.addChild(new ImageSprite(picture(url))).pos(x, y)
  }

  /** Nobody waits for the films: they come to whoever is still here when the line has nothing else to do. */
  private fetchFilm(film: Film): void {
    loader.whenIdle(async () => {
      if (!this.isGone) loader.load([`${film.sheet}.atlas`, `${film.sheet}.png`], () => this.film(film))
    })
  }

  private film({ sheet, prefix, frames, x, y }: Film): void {
    const page = loader.getRes<Texture>(`${sheet}.png`)
    const parts = loader.getRes<Record<string, TexturePart>>(`${sheet}.atlas`)
    if (this.isGone) page?.destroy()
    if (!page || !parts || this.isGone) return
    const pictures = Array.from({ length: frames }, (_, i) =>
      page.cut(parts[prefix + String(i).padStart(4, '0')]),
    )
    const image = this.background.addChildAt(new ImageSprite(pictures[0]).pos(x, y), 1)
    let shown = 0
    timer.loop(FRAME_MS, this, () => {
      shown = (shown + 1) % frames
      image.texture = pictures[shown]
    })
  }

  private button(name: string, x: number, y: number, width: number, height: number, tap: Handler): Sprite {
    const button = new Sprite()
    button.name = name
    this.background.addChild(button.pos(x, y).size(width, height))
    return button.on('click', this, tap)
  }

  private addClearing(): void {
    this.clearing = this.button('btn_clear', 300, 1030, 80, 50, () => browser.reload())
    this.clearing.addChild(new ImageSprite(picture(this.pictures.clearing))).pos(-198, 10)
  }

  /** Some stores want it said for whom the game is. */
  private addAgeMark(): void {
    const mark = this.button('btn_age', 8, 960, 102, 134, () =>
      tapAway('btn_age_notice', say(labels.age), say(labels.ok)),
    )
    mark.graphics.rect(0, 0, 102, 110, { color: '#2f6fe4', line: [4, '#ffffff'] }, 16)
    const text = new TextSprite({ size: 22, bold: true, color: '#ffffff', align: 'center', valign: 'middle' })
    text.text = say(labels.ageMark)
    mark.addChild(text).size(102, 110)
  }

  private addVersion(): void {
    const style = { size: 20, bold: true, color: '#FEFD92', stroke: [2, '#000000'] } as const
    const version = this.background.addChild(new TextSprite(style))
    version.name = 'txt_version'
    version.text = PageGlobals.getVersion()
    version.pos(0, ABOVE)
  }

  private addBar(): void {
    const { groove, bar, percent } = this
    groove.texture = picture(this.pictures.groove)
    groove.grid = '8,14,12,14'
    groove.width = stage.designWidth - 2 * BAR_MARGIN
    bar.texture = picture(this.pictures.bar)
    bar.grid = '17,12,16,17'
    percent.name = 'txt_percent'
    this.background.addChild(groove).pos(BAR_MARGIN, 1115)
    groove.addChild(bar)
    groove.addChild(percent)
    this.progress(0, 1)
  }

  private addHints(): void {
    this.image(this.pictures.hintMark, 96, 1078)
    this.hint.name = 'txt_hint'
    this.background.addChild(this.hint).pos(134, 1082)
    this.nextHint()
    timer.loop(HINT_MS, this, this.nextHint)
  }

  private nextHint(): void {
    this.hint.text = say(hints[this.hintIndex++ % hints.length])
  }
}

/**
 * A picture of the loading screen in its size in points, or so many points wide. The screen works without those that did not
 * come.
 */
function picture(url: string, points?: number): Texture | undefined {
  const whole = loader.getRes<Texture>(url)
  if (!whole?.width) return undefined
  const { width, height } = whole
  return whole.cut({ x: 0, y: 0, width, height, scale: points ? width / points : SCALE })
}
