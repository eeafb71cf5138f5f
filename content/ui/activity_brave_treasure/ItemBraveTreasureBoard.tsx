import { component } from '#views'
import { glow, rays } from '../../art/backgrounds'
import { groove } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { fadeOut, popIn } from '../theme/motion'
import { Caption } from '../theme/texts'
import { ItemBraveTreasureDraw } from './ItemBraveTreasureDraw'

/** Clockwise from the upper left. */
const PLACES = [
  { left: 64, top: 14 },
  { right: 64, top: 14 },
  { right: 18, top: 116 },
  { right: 64, top: 218 },
  { left: 64, top: 218 },
  { left: 18, top: 116 },
]

/** Six groups of prizes around the showcase. */
export const ItemBraveTreasureBoard = component(
  {
    width: 608,
    height: 324,
    transitions: {
      change: [...popIn({ child: 'loader_equip', ms: 400 }), ...fadeOut({ child: 'loader_equip', at: 2200 })],
      burst: [
        { child: 'img_burst', property: 'scale', ms: 900, from: [0.3, 0.3], to: [2, 2], ease: 'cubicOut' },
        { child: 'img_burst', property: 'alpha', ms: 900, from: [1], to: [0], ease: 'quadIn' },
      ],
    },
  },
  <>
    <image fill src={groove()} alpha={0.7} />
    <image center="x" top={-10} src={rays(theme.tints.gold[0], 240)} width={300} height={300} />
    <image center="x" top={20} src={glow()} width={240} height={240} />
    <loader name="loader_equip" center="x" top={56} width={160} height={160} sample={icon('dagger', 160)} />
    <loader name="loader_hero" right={136} top={124} width={80} height={80} />
    <Caption
      name="txt_name"
      sample={['王者之刃', 'Royal dagger']}
      size={24}
      left={164}
      right={164}
      top={226}
      height={36}
    />
    <Caption
      name="txt_luck"
      sample={['幸运值：12/50', 'Luck: 12/50']}
      color={theme.tints.gold[0]}
      left={164}
      right={164}
      top={268}
      height={40}
    />
    {PLACES.map((place, at) => (
      <ItemBraveTreasureDraw key={String(at)} name={`item_draw${at + 1}`} {...place} />
    ))}
    <image name="img_burst" center src={glow()} width={400} height={400} alpha={0} />
  </>,
)
