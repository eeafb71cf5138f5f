import { glow, rays, sky } from '../../art/backgrounds'
import { band, banner, button, card, cell, groove, panel, plate, strip } from '../../art/frames'
import { farLand } from '../../art/homeland'
import { done } from '../../art/marks'
import { type Quality, type Tint, theme } from '../../theme'

const tints = Object.keys(theme.tints) as Tint[]
const qualities = Object.keys(theme.quality) as Quality[]

/**
 * What the screens before home show of the common package. It lies on the package's first page, and the title waits for no
 * other.
 */
export const beforeHome = {
  components: [
    ...['ViewAlert', 'ViewOfflineAlert', 'ViewHintItem', 'ViewModalMask', 'ButtonStart', 'ButtonMain'],
    ...['ButtonSecond', 'ButtonIcon', 'ButtonClose', 'ButtonLeft', 'ButtonRight', 'TabCommon'],
  ],
  pictures: [
    ...[sky('day'), sky('night'), done(44), glow(theme.tints.gold[0]), glow(theme.tints.blue[0])],
    ...[panel('blue'), card(), card('lit'), groove(), button('blue'), button('blue', 'down')],
    ...(['red', 'gold', 'blue', 'navy'] as const).map(plate),
  ],
}

/**
 * What shows large pictures of the common package. Those of each line lie on a page of their own, so that no panel waits for
 * the others: the player's figure, the finger's rings in the lessons, and what hardly anybody ever sees.
 */
export const withLargePictures = [
  ['ItemRoleFigure'],
  ['ItemEffectGroundGuide'],
  ['ViewTTFeedAlert', 'ViewRotateTip'],
]

/** Views of the battle's package that show only at its end. Their pictures lie on a page of their own: no battle waits for it. */
export const afterBattle = /PvpEnd|pvpend|PvpReward|HurtSummary|Hunting\w*Result/

/**
 * What many packages show. The common package carries these pictures, whether its own views show them or not, so that
 * each is delivered once.
 */
export const shared = [
  ...tints.flatMap(tint => [button(tint), button(tint, 'down'), plate(tint), banner(tint)]),
  ...qualities.map(cell),
  ...(['plain', 'lit', 'dull', 'gold'] as const).map(card),
  ...(['blue', 'gold', 'purple', 'red'] as const).map(panel),
  ...(['night', 'deep', 'day', 'ground'] as const).map(sky),
  ...[panel(), band(), groove(), strip('top'), strip('bottom'), rays('#7fa4ff'), farLand()],
]
