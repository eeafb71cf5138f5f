import { component } from '#views'
import { groove, plate } from '../../art/frames'
import { ButtonAd } from '../basic_component/ButtonAd'
import { ButtonCost } from '../basic_component/ButtonCost'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { Foot } from '../theme/Page'
import { Caption, Title } from '../theme/texts'
import { ItemElfShopGoods } from './ItemElfShopGoods'

/** The elf shop's level, goods and refreshes. */
export const ItemElfShelves = component(
  {
    width: 608,
    height: 700,
    controllers: { refresh: ['paid', 'by video'], is_max_lv: ['rising', 'top level'] },
  },
  <column fill gap={12} justify="around">
    <row gap={20} padding={[28, 20, 12, 16]}>
      <image fill src={groove()} />
      <stack width={196} shrink={0}>
        <ItemElfShopGoods name="ite_top_reward" />
        <stack top={-22} left={28} width={140} height={34} touchable={false}>
          <image fill src={plate('red')} />
          <Caption text={['今日推荐', "Today's pick"]} size={20} width={128} height={28} />
        </stack>
      </stack>
      <column width={356} gap={10}>
        <row gap={8}>
          <Title name="txt_shop_lv" sample="Lv.5" align={undefined} grow={1} height={56} />
          <ButtonHelp name="btn_levels" />
        </row>
        <stack align="stretch" height={34}>
          <ProgressCommon name="progress_shop_lv" show={{ is_max_lv: 'rising' }} />
          <Caption text={['已满级', 'Max level']} fill align={undefined} show={{ is_max_lv: 'top level' }} />
        </stack>
        <Caption
          text="elf_shop_reward_help_des"
          size={20}
          align={undefined}
          height={58}
          show={{ is_max_lv: 'rising' }}
        />
      </column>
    </row>
    <list
      name="list_reward"
      of={ItemElfShopGoods}
      layout="grid"
      align="center"
      gap={10}
      scroll={false}
      selection="none"
      height={370}
      sample={6}
    />
    <Foot>
      <Caption
        name="txt_number_of_times"
        sample={['刷新 · 剩3/3', 'Refresh · 3/3 left']}
        size={28}
        width={260}
        height={44}
      />
      <stack>
        <ButtonCost name="btn_refresh" width={220} show={{ refresh: 'paid' }} />
        <ButtonAd name="btn_refresh_1" title="event_free" width={220} show={{ refresh: 'by video' }} />
      </stack>
    </Foot>
  </column>,
)
