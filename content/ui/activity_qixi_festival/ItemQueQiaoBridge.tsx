import { component } from '#views'
import { icon } from '../../art/icons'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'
import { popIn, riseAndFade } from '../theme/motion'
import { Title } from '../theme/texts'
import { archAt, FIGURE, lover, magpieBridge, SKY } from './art'

/** Where they fly, in shares of the width. */
const BIRDS = Array.from({ length: 12 }, (_, at) => (at + 0.9) / 12.8)

/** Where the figures begin, the point that bends their way, and where they meet: as seen from their own edge. */
const [start, bend, end] = [
  { edge: 4, top: 212 },
  { edge: 110, top: 150 },
  { edge: 194, top: 128 },
]

const mark = (name: string, left: number, top: number) => (
  <graph name={name} left={left} top={top} width={1} height={1} />
)
const mirrored = (edge: number): number => SKY.width - FIGURE.width - edge

/** The lovers on the magpie bridge. */
export const ItemQueQiaoBridge = component(
  {
    ...SKY,
    controllers: { meeting: ['apart', 'together'] },
    transitions: {
      perfect_ani: popIn({ child: 'loader_percfet_icon', ms: 600 }),
      multiple: riseAndFade({ child: 'txt_multiple', ms: 1100 }),
    },
  },
  <>
    <image src={magpieBridge()} fill />
    {BIRDS.map((share, at) => (
      <image
        key={String(at)}
        left={SKY.width * share - 22}
        top={archAt(share) - 2}
        rotation={(share - 0.5) * 70}
        src={icon('blackbird', 44)}
      />
    ))}
    <image name="moon" center="x" top={18} src={icon('full-moon', 120)} />
    <image
      name="loader_percfet_icon"
      center="x"
      top={50}
      src={icon('sparkling-heart', 100)}
      show={{ meeting: 'together' }}
    />
    <image name="loader_person_left" left={start.edge} top={start.top} src={lover('herdsman')} />
    <image name="loader_person_right" left={mirrored(start.edge)} top={start.top} src={lover('weaver')} />
    {mark('container_left', bend.edge, bend.top)}
    {mark('container_right', mirrored(bend.edge), bend.top)}
    {mark('container_end_left', end.edge, end.top)}
    {mark('container_end_right', mirrored(end.edge), end.top)}
    <ItemBoneBase name="item_multiple" center="x" top={90} />
    <Title
      name="txt_multiple"
      sample="x10"
      size={72}
      center="x"
      top={90}
      width={200}
      height={100}
      alpha={0}
    />
  </>,
)
