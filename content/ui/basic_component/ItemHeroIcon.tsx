import { component } from '#views'
import { emptyCell } from '../../art/frames'
import { icon } from '../../art/icons'
import { done, mark } from '../../art/marks'
import { darker } from '../../art/svg'
import { theme } from '../../theme'
import { HeroPicture, QualityFrame } from '../theme/cells'
import { qualities } from '../theme/pages'
import { Count } from '../theme/texts'
import { ItemHeroEquipStrip } from './ItemHeroEquipStrip'

const levels = {
  white: ['none', 'white'],
  blue: ['blue'],
  purple: ['purple'],
  orange: ['orange', 'red'],
} as const
const hero = { state: 'hero' }

/** Small hero card: picture in the colour of its quality, level, element and equipment. */
export const ItemHeroIcon = component(
  {
    width: 104,
    height: 122,
    controllers: {
      quality: qualities,
      state: ['hero', 'empty place'],
      select: ['free', 'chosen', 'not allowed'],
      show_elem: ['no element', 'element'],
      show_equip: ['no equipment strip', 'equipment strip'],
      show_equipment: ['no equipment level', 'equipment level'],
      own: ['own hero', 'borrowed hero'],
    },
    sample: [
      { pages: { quality: 'orange', show_elem: 'element' } },
      {
        pages: { quality: 'purple', show_equipment: 'equipment level', select: 'chosen' },
        loader_hero: icon('man-mage', 96),
      },
      {
        pages: { quality: 'blue', show_equip: 'equipment strip', own: 'borrowed hero' },
        loader_hero: icon('man-fairy', 96),
      },
      { pages: { state: 'empty place' } },
    ],
  },
  <>
    <image fill src={emptyCell()} show={{ state: 'empty place' }} />
    <image center src={mark('plus', 48)} show={{ state: 'empty place' }} />
    <QualityFrame pages={qualities} show={hero} />
    <HeroPicture
      name="loader_hero"
      sample={icon('ninja', 96)}
      show={hero}
      on={{ select: { 'not allowed': { grayed: true } } }}
    />
    {Object.entries(levels).map(([name, pages]) => (
      <Count
        name={`txt_lv_${name}`}
        sample="Lv.12"
        size={23}
        stroke={[5, darker(theme.quality[name as keyof typeof levels], 0.6)]}
        align={undefined}
        left={8}
        right={8}
        bottom={9}
        height={28}
        show={{ ...hero, quality: pages }}
      />
    ))}
    <loader
      name="loader_attr"
      left={4}
      top={3}
      width={30}
      height={30}
      sample={icon('fire', 30)}
      show={{ ...hero, show_elem: 'element' }}
    />
    <loader name="loader_profession" right={4} top={3} width={30} height={30} show={hero} />
    <Count
      name="txt_equipment"
      sample="+8"
      color={theme.tints.gold[0]}
      stroke={[5, theme.colours.ink]}
      right={7}
      top={32}
      height={24}
      width={50}
      show={{ ...hero, show_equipment: 'equipment level' }}
    />
    <ItemHeroEquipStrip
      name="item_equip"
      center="x"
      bottom={-8}
      show={{ ...hero, show_equip: 'equipment strip' }}
    />
    <Count text={['借', 'Loan']} size={18} right={7} top={6} show={{ ...hero, own: 'borrowed hero' }} />
    <image center src={done(48)} show={{ select: 'chosen' }} />
    <image center src={icon('prohibited', 48)} show={{ select: 'not allowed' }} />
  </>,
)
