import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { SideButton } from '../theme/leagues'
import { TimeLeft } from '../theme/lists'
import { Page } from '../theme/Page'
import { Caption } from '../theme/texts'
import { ItemUnionWarBoss } from './ItemUnionWarBoss'
import { ItemUnionWarFightDetails } from './ItemUnionWarFightDetails'

/** The war's three bosses. */
export const ViewUnionPrincesWarMain = component(
  {
    ...theme.stage,
    controllers: { state: ['battles left', 'reset left', 'nothing left'], fight: ['over', 'goes on'] },
    sample: [{ pages: { fight: 'goes on' } }, {}],
  },
  <Page
    title={['公会战', 'Guild war']}
    backdrop="rays"
    gap={10}
    head={<ButtonHelp name="button_enter_help" />}
  >
    <row live justify="center" gap={8} height={44}>
      <TimeLeft
        name="txt_fight"
        holder="fight_left"
        picture="crossed-swords"
        sample="Fighting: 6d 20h"
        width={256}
        show={{ fight: 'goes on' }}
      />
      <TimeLeft name="txt_next_season" holder="next_war" sample="Next guild war in 6d 23h" width={344} />
    </row>
    <column grow={1} gap={16} justify="center">
      <list
        name="list_boss"
        of={ItemUnionWarBoss}
        gap={8}
        scroll={false}
        selection="none"
        height={532}
        sample={3}
      />
      <ItemUnionWarFightDetails name="btn_fight_details" width={608} />
    </column>
    <row gap={12} height={84} padding={[0, 0, 0, 8]}>
      <image src={icon('crossed-swords', 48)} />
      <stack grow={1} align="stretch">
        <Caption
          name="txt_challenge_num"
          sample="Battles left: 3/3"
          size={28}
          align={undefined}
          height={44}
          show={{ state: ['battles left', 'reset left'] }}
        />
        <Caption
          text="union_war_done"
          size={28}
          align={undefined}
          height={44}
          show={{ state: 'nothing left' }}
        />
      </stack>
      <ButtonSecond
        name="btn_reset"
        sample={{ title: 'Reset · 2/2 left' }}
        width={236}
        on={{ state: { 'nothing left': { grayed: true } } }}
      />
    </row>
    <row justify="around" height={108}>
      <SideButton name="btn_squad_configuration" picture="shield" title={['队伍', 'Teams']} />
      <SideButton name="btn_lease_hero" picture="handshake" title={['出借', 'Lend']} />
      <SideButton name="btn_union_war_damage_rank" picture="trophy" title={['伤害榜', 'Damage']} />
      <SideButton name="btn_union_war_beat_reward" picture="wrapped-gift" title={['击败奖励', 'Rewards']} />
    </row>
  </Page>,
)
