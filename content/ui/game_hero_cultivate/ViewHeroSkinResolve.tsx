import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Empty } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Note } from '../theme/texts'
import { ItemHeroSkinResolve } from './ItemHeroSkinResolve'

/** Breaks spare skins down into rewards. */
export const ViewHeroSkinResolve = component(
  { controllers: { state: ['spares', 'none'] } },
  <Panel title="hero_skin_resolve" tint="purple">
    <Note name="txt_tips" text="hero_skin_resolve_page_content" align="center" />
    <list name="item_list" of={ItemHeroSkinResolve} gap={8} grow={1} height={420} sample={2} />
    <Empty picture="t-shirt" text="hero_skin_resolve_none" show={{ state: 'none' }} />
    <Foot>
      <ButtonMain
        name="btn_all_reward"
        title={['全部分解', 'Break up all']}
        width={280}
        show={{ state: 'spares' }}
      />
    </Foot>
  </Panel>,
)
