import { component } from '#views'
import { icon } from '../../art/icons'
import { Sheet } from '../theme/Panel'
import { Note } from '../theme/texts'
import { ItemCommonShowHero } from './ItemCommonShowHero'

const hero = (name: string) => ({ pages: { show_bg: 'with background' }, loader_hero: icon(name, 108) })

/** Floating list of heroes; a tap on one opens its info page. */
export const ViewCommonShowHeros = component(
  { width: 600, height: 240 },
  <Sheet fill close="btn_close" gap={10} padding={[28, 56, 20, 56]}>
    <list
      name="list_rewards"
      of={ItemCommonShowHero}
      layout="grid"
      gap={14}
      align="center"
      selection="none"
      grow={1}
      sample={['ninja', 'man-mage', 'person-elf', 'man-vampire'].map(hero)}
    />
    <Note name="txt_tips" sample="myth_hero_info_common_tips" align="center" height={34} />
  </Sheet>,
)
