import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { cell, plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ItemHeroIcon } from '../basic_component/ItemHeroIcon'
import { CellPicture } from '../theme/cells'
import { Card, Sheet } from '../theme/Panel'
import { Body, Caption, Title } from '../theme/texts'

/** Card of a random hero with its skill on the loading screen. */
export const ItemSubloadingHeroInfo = component(
  { width: 560, height: 510 },
  <Sheet fill gap={12} padding={[30, 24, 30, 24]}>
    <stack grow={1} alignSelf="stretch">
      <image src={glow(theme.tints.blue[0])} width={300} height={300} />
      <loader name="loader_hero" width={220} height={220} sample={icon('man-mage', 220)} />
    </stack>
    <row live justify="center" gap={10} height={52}>
      <loader name="loader_quality" width={52} height={52} sample={icon('sparkles', 52)} />
      <Title name="text_name" sample={['秘法师', 'Arcane Mage']} />
    </row>
    <Card row gap={14} padding={[12, 16, 16, 12]} height={160}>
      <stack width={76} height={76}>
        <image fill src={cell('purple')} />
        <CellPicture name="loader_skill" sample={icon('comet', 76)} />
      </stack>
      <Body name="text_skill_des" sample="hero_info_140033" size={24} grow={1} fit="height" most={132} />
    </Card>
    <list
      name="list_hero"
      of={ItemHeroIcon}
      layout="row"
      left={24}
      top={24}
      width={104}
      height={122}
      sample={0}
      passThrough
    />
    <stack center="x" top={-22}>
      <image fill src={plate('gold')} />
      <Caption text={['英雄登场', 'Meet the heroes']} size={24} margin={[6, 24, 10, 24]} />
    </stack>
  </Sheet>,
)
