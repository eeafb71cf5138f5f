import { component } from '#views'
import { roof } from './art'
import { ItemCTTFloor } from './ItemCTTFloor'

const LAYERS = ['1', '2', '3', '4', '5']

/** A tower of one to five floors. */
export const ItemCTTTower = component(
  {
    width: 264,
    height: 870,
    passThrough: true,
    controllers: { layer: LAYERS },
    sample: { pages: { layer: '4' } },
  },
  LAYERS.map((layer, at) => (
    <>
      <ItemCTTFloor name={`floor${layer}`} left={0} bottom={152 * at} show={{ layer: LAYERS.slice(at) }} />
      <image left={-12} bottom={152 * (at + 1) - 4} src={roof()} show={{ layer }} />
    </>
  )),
)
