import { component } from '#views'
import { icon } from '../../art/icons'
import { CellCount, CellPicture, QualityFrame } from '../theme/cells'
import { qualities } from '../theme/pages'

export const ItemBattleArrayHero = component(
  {
    width: 88,
    height: 88,
    passThrough: true,
    controllers: { quality: qualities, mask: ['shown', 'masked'] },
  },
  <>
    <QualityFrame pages={qualities} />
    <CellPicture name="loader_icon" sample={icon('ninja')} show={{ mask: 'shown' }} />
    <image center src={icon('white-question-mark', 48)} show={{ mask: 'masked' }} />
    <CellCount name="txt_lv" sample="Lv.12" size={18} />
  </>,
)
