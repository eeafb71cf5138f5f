/*
 * Builds an item cell out of layers that the controllers switch independently of one another.
 * quality_frame picks the frame, and its 'no frame' page leaves the image out; icon_type decides
 * which of two loaders is seen, so a picture has to go into the loader that matches the page.
 * Stars, element, wearer and time tag each wait for their own controller. The expression, the bone
 * animation and the star count start hidden and no page brings them up, so code that fills one
 * must also make it visible.
 */
import { component } from '#views'
import { cell } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'
import { ItemExpression } from '../basic_component/ItemExpression'
import { CellCount, CellPicture, TimeTag } from '../theme/cells'
import { allQualities, byQuality } from '../theme/pages'
import { Count } from '../theme/texts'
import { ItemGoodsStar } from './ItemGoodsStar'
import { ItemStarCount } from './ItemStarCount'

/**
 * ItemGridRender takes its sides from the same theme value, so a cell covers its empty square
 * exactly. Change the size in the theme, not here.
 */
const { size } = theme.cell
/**
 * ItemGoodsStar draws nothing on its 'none' page, so each sample star names 'lit' to be seen.
 */
const lit = { pages: { state: 'lit' } }

/** The cell in which every screen shows an item. */
export const ItemGoods = component(
  {
    width: size,
    height: size,
    controllers: {
      expriy: ['permanent', 'timed'],
      icon_type: ['large icon', 'small icon'],
      equip_hero: ['not worn', 'worn by a hero'],
      show_elem: ['no element', 'element shown'],
      equip_star: ['no stars', 'stars shown'],
      quality_frame: ['no frame', ...allQualities],
    },
    sample: [
      { pages: { quality_frame: 'purple' } },
      { pages: { quality_frame: 'orange', expriy: 'timed' }, loader_icon: icon('military-medal') },
      {
        pages: { quality_frame: 'red', equip_hero: 'worn by a hero', equip_star: 'stars shown' },
        loader_icon: icon('dagger'),
        equip_level: '+12',
        txt_num: '',
      },
    ],
  },
  <>
    <image
      fill
      src={cell('none')}
      show={{ quality_frame: allQualities }}
      on={byQuality(allQualities, 'quality_frame')}
    />
    <CellPicture name="loader_icon" sample={icon('gem-stone')} show={{ icon_type: 'large icon' }} />
    <CellPicture name="loader_icon_small" show={{ icon_type: 'small icon' }} />
    <ItemExpression name="item_expression" center hidden />
    <ItemBoneBase name="equip_ani" center hidden />
    <list
      name="list_star"
      of={ItemGoodsStar}
      layout="row"
      align="center"
      scroll={false}
      selection="none"
      left={6}
      right={6}
      bottom={12}
      height={16}
      show={{ equip_star: 'stars shown' }}
      sample={[lit, lit, lit]}
    />
    <CellCount />
    <Count name="equip_level" sample="" size={18} left={30} right={7} top={4} height={24} />
    <loader
      name="loader_elem"
      left={-2}
      top={-2}
      width={32}
      height={32}
      show={{ show_elem: 'element shown' }}
    />
    <loader
      name="hero_loader"
      left={-4}
      top={-4}
      width={38}
      height={38}
      sample={icon('ninja')}
      show={{ equip_hero: 'worn by a hero' }}
    />
    <ItemStarCount name="star_count" left={-4} bottom={0} hidden />
    <TimeTag show={{ expriy: 'timed' }} />
    <Count name="txt_name" sample="" size={18} align="center" left={4} right={4} top={3} height={24} />
  </>,
)
