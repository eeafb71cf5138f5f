import { AssetControl } from '@/common/assets/AssetControl'
import { AssetType } from '@/common/assets/AssetType'
import type { IResetResource } from '@/common/assets/load/IResetResource'
import type { ILoadMsg } from '@/common/assets/load/msg/ILoadMsg'
import { XMLControl } from '@/common/configs/XMLControl'
import type { VOPlistAnimation } from '@/common/plist/VOPlistAnimation'
import { VOPlistControl } from '@/common/plist/VOPlistControl'
import type { IPoolObject } from '@/common/pool/IPoolObject'
import { restoreSprite } from '@/common/pool/restoreSprite'
import { TextureAtlas } from '@/common/textures/TextureAtlas'
import { ImageSprite } from '@/engine/ImageSprite'
import { Sprite } from '@/engine/Sprite'
import type { Texture } from '@/engine/Texture'
import { CSVAnimationData } from '@/staticdata/looks'
import { contentUrl } from '@/uikit/assets'
import type { ITween } from '@/uikit/uikit_extension_core/tween/ITween'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import type { IOnAnimationComplete } from './IOnAnimationComplete'

const ENDLESS = -1
const COMPLETE = 'complete'
const NO_FRAMES: readonly never[] = []

/** The frames on each sheet, cut once. */
const atlases = new WeakMap<Texture, TextureAtlas>()

/**
 * Plays a frame animation of the table "CSVAnimationData" around its own position. It moves on only while it is
 * in one of the frame tick's sets, and waits there for its sheet.
 */
export class AnimationSprite extends Sprite implements ITween, IPoolObject, IResetResource {
  static readonly pool = new ObjectPoolItemUtils(AnimationSprite)

  /** It covers nothing. */
  override touchable = false

  private readonly picture = this.addChild(new ImageSprite())
  private row: CSVAnimationData | undefined
  private animation: VOPlistAnimation | undefined
  private frames: readonly (Texture | undefined)[] = NO_FRAMES
  private plays = false
  private waits = false
  /** Seconds. */
  private passed = 0
  private shownFrame = -1
  private rounds = ENDLESS

  /** Starts from the first frame; as often as the table says, unless `loop` says otherwise. */
  reset(animationId: number): this {
    this.stop()
    const row = CSVAnimationData.getData(animationId)
    this.plays = true
    this.rounds = row?.loop ? ENDLESS : 1
    const sheet = row && AssetControl.getInstance().getTexture(row.animationTexture)
    // Otherwise the next picture takes the place of the last one, which is less to do than to begin without any.
    if (!sheet) this.picture.texture = undefined
    if (!row) return this
    this.row = row
    this.animation = VOPlistControl.getInstance()
      .getVOPlist(row.animationXml)
      .getVOPlistAnimation(row.animationName)
    this.waits = !sheet
    if (sheet) this.useSheet(sheet)
    else AssetControl.getInstance().loadAsset(row.animationTexture, AssetType.picture, this)
    return this
  }

  /** How often it plays; -1: without end. */
  loop(times: number): this {
    this.rounds = times
    return this
  }

  addOnAnimationComplete(listener: IOnAnimationComplete): void {
    this.on(COMPLETE, listener, listener.onAnimationComplete)
  }

  removeOnAnimationComplete(listener: IOnAnimationComplete): void {
    this.off(COMPLETE, listener, listener.onAnimationComplete)
  }

  /** Without its sheet it plays unseen. */
  onCompleteResource({ url, data }: ILoadMsg): void {
    if (!this.waits || url !== contentUrl(this.row!.animationTexture)) return
    this.waits = false
    if (data) this.useSheet(data)
  }

  /** One that the tables lack takes no time: whoever waits for its end doesn't wait for ever. */
  refresh(delta: number): void {
    if (!this.plays || this.waits) return
    const { animation, rounds } = this
    const length = animation?.totalDelay ?? 0
    this.passed += delta / 1000
    if (rounds === ENDLESS || this.passed < rounds * length) {
      if (animation) this.show(Math.floor((this.passed % length) / animation.delay))
      return
    }
    this.plays = false
    this.event(COMPLETE, this)
  }

  resetToPool(): void {
    this.stop()
    this.picture.texture = undefined
    restoreSprite(this)
  }

  private stop(): void {
    this.row = this.animation = undefined
    this.frames = NO_FRAMES
    this.plays = this.waits = false
    this.passed = 0
    this.shownFrame = -1
  }

  private useSheet(sheet: Texture): void {
    let atlas = atlases.get(sheet)
    if (!atlas) {
      const [plist] = VOPlistControl.getInstance().getVOPlist(this.row!.animationXml).plists
      atlas = new TextureAtlas(sheet, XMLControl.getInstance().getResXMLObj(plist))
      atlases.set(sheet, atlas)
    }
    if (this.animation) this.frames = atlas.getFilm(this.animation.spriteFrames)
    this.show(0)
  }

  private show(frame: number): void {
    if (frame === this.shownFrame) return
    this.shownFrame = frame
    const { animation, picture } = this
    const texture = this.frames[frame]
    picture.texture = texture
    if (!animation || !texture) return
    const scale = animation.scale * animation.scales[frame]
    picture.pivot(texture.width * this.row!.anchorX, texture.height * this.row!.anchorY)
    picture.scale(animation.flipX ? -scale : scale, animation.flipY ? -scale : scale)
    picture.alpha = animation.alphas[frame]
    picture.rotation = animation.rotations[frame]
  }
}
