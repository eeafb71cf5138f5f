import { component } from '#views'
import { bubble } from '../../art/frames'
import { lighter } from '../../art/svg'
import { type Quality, theme } from '../../theme'
import { ItemHeroIcon } from '../basic_component/ItemHeroIcon'
import { pageLooks, qualities } from '../theme/pages'
import { Caption } from '../theme/texts'
import { ButtonHeroType } from './ButtonHeroType'

/** Card of the hero that was touched. It slides down over the top bar, and leaves the own board free for the finger. */
export const ViewBattleHeroInfo = component(
  {
    ...theme.stage,
    passThrough: true,
    controllers: { quality: qualities },
    sample: { pages: { quality: 'purple' } },
  },
  <row left={8} right={8} top={-44} height={168} padding={[0, 18, 0, 14]} gap={16}>
    <image fill src={bubble()} />
    <image fill src={bubble()} />
    <ItemHeroIcon name="item_hero" />
    <column live grow={1} align="stretch" justify="center">
      <row gap={8} height={40}>
        <ButtonHeroType name="btn_hero_type" />
        <Caption
          name="txt_hero_name"
          sample={['影忍', 'Shadow Ninja']}
          size={30}
          align={undefined}
          grow={1}
          height={40}
          on={pageLooks('quality', qualities, page => ({
            color: lighter(theme.quality[page as Quality], 0.45),
          }))}
        />
      </row>
      <Caption
        name="txt_hero_dec"
        sample="hero_info_140033"
        size={23}
        stroke={false}
        align={undefined}
        most={112}
        valign={undefined}
      />
    </column>
  </row>,
)
