import { button } from '#views'
import { icon } from '../../art/icons'
import { mark } from '../../art/marks'
import { theme } from '../../theme'
import { ItemHeroEquipStrip } from '../basic_component/ItemHeroEquipStrip'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { HeroPicture, QualityFrame } from '../theme/cells'
import { NewMark } from '../theme/newMark'
import { qualities } from '../theme/pages'
import { Caption, Count } from '../theme/texts'

/** A hero's card: in the lists, in the line-up and under the finger. */
export const ItemHeroCultivateListHero = button(
  {
    width: 140,
    height: 182,
    controllers: {
      quality: qualities,
      is_new: ['known', 'new'],
      is_have: ['owned', 'not owned', 'locked'],
      progress_state: ['cards missing', 'ready', 'no bar'],
    },
    sample: [
      { pages: { quality: 'orange', progress_state: 'ready', is_new: 'new' } },
      { pages: { quality: 'blue', is_have: 'locked', progress_state: 'no bar' } },
    ],
  },
  <column fill gap={2}>
    <stack grow={1}>
      <QualityFrame pages={qualities} />
      <HeroPicture
        name="loader_hero"
        sample={icon('ninja', 128)}
        on={{ is_have: { 'not owned': { grayed: true }, locked: { grayed: true, alpha: 0.5 } } }}
      />
      <loader name="loader_professional" right={6} top={6} width={28} height={28} />
      <loader name="loader_elem" right={6} top={36} width={28} height={28} />
      <Count
        name="txt_lv"
        sample="Lv.12"
        align={undefined}
        left={9}
        right={8}
        bottom={10}
        height={26}
        show={{ is_have: 'owned' }}
      />
      <ItemHeroEquipStrip name="item_equip" center="x" bottom={-6} hidden />
      <image center src={icon('locked', 48)} show={{ is_have: 'locked' }} />
      <NewMark left={-4} top={-6} show={{ is_new: 'new' }} />
    </stack>
    <stack height={30} align="stretch">
      <ProgressCommon
        name="bar"
        height={30}
        sample={{ title: '7/10' }}
        show={{ progress_state: ['cards missing', 'ready'] }}
      />
      <image
        right={4}
        bottom={46}
        src={mark('up', 34, theme.tints.green[0])}
        show={{ progress_state: 'ready' }}
      />
      <Caption
        name="txt_below"
        sample={['猛虎拳师', 'Tiger Boxer']}
        size={18}
        fill
        show={{ progress_state: 'no bar' }}
      />
    </stack>
  </column>,
)
