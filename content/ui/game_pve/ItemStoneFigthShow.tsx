import { component } from '#views'
import { emptyCell } from '../../art/frames'
import { icon } from '../../art/icons'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'
import { ItemLegendStar } from '../basic_component/ItemLegendStar'
import { CellPicture, QualityFrame } from '../theme/cells'
import { qualities } from '../theme/pages'

/** The legend gem that a player carried into the battle. */
export const ItemStoneFigthShow = component(
  {
    width: 92,
    height: 92,
    controllers: { quality: qualities, place: ['open', 'locked', 'empty'] },
    sample: { pages: { quality: 'purple' } },
  },
  <>
    <QualityFrame pages={qualities} />
    <ItemBoneBase name="bonebase" center />
    <CellPicture name="loader_icon" sample={icon('gem-stone')} />
    <list
      name="list_star"
      of={ItemLegendStar}
      layout="row"
      align="center"
      gap={-8}
      scroll={false}
      selection="none"
      left={0}
      right={0}
      bottom={0}
      height={28}
      sample={3}
    />
    <image fill src={emptyCell()} show={{ place: ['locked', 'empty'] }} />
    <image center src={icon('locked', 46)} show={{ place: 'locked' }} />
    <image center src={icon('gem-stone', 46)} alpha={0.45} show={{ place: 'empty' }} />
  </>,
)
