import { type ComponentSource, component } from '#views'
import { theme } from '../../theme'
import { ItemPvpEndBanner } from '../game_pve/ItemPvpEndBanner'
import { EndButtons, endPages, endStart, RewardCard } from './endings'
import { Backdrop } from './Page'
import { Quiet } from './texts'

/** An end screen with the verdict, a `Side` for each rival, and the rewards. `air` is the room around the verdict. */
export const arenaEnd = (Side: ComponentSource, air: number) =>
  component(
    {
      ...theme.stage,
      clip: true,
      controllers: endPages,
      transitions: { start: endStart('result_other', 'result_me', 'list_reward') },
    },
    <>
      <Backdrop name="night" />
      <column center width={600} height={1136} padding={[air, 0, 0, 0]} gap={10}>
        <ItemPvpEndBanner name="item_banner" margin={[0, 0, (2 * air) / 3, 0]} />
        <Side name="result_other" pages={{ camp_type: 'other side' }} />
        <Side name="result_me" />
        <Quiet
          name="text_other_show_id"
          sample={['对手ID：10482913', 'Rival ID: 10482913']}
          size={18}
          align="center"
          height={26}
        />
        <group name="group_reward">
          <RewardCard />
        </group>
        <EndButtons />
      </column>
    </>,
  )
