import { godVsDemon } from '../../events/godVsDemon'
import { ItemPartnerDrop } from '../basic_component/ItemPartnerDrop'
import { eventPage } from '../theme/events'
import { SideButton } from '../theme/leagues'
import { TimeLeft } from '../theme/lists'
import { Caption, Count } from '../theme/texts'
import { Actions, MatchButton, ModeButtons, ModeScore, Room, TeamWithGem } from '../theme/timedModes'
import { ItemSelectButton } from './ItemSelectButton'

/** The player's points, the two teams to choose from, and the heroes of the chosen one. */
export const ViewGodAndDevilMain = eventPage(
  {
    face: godVsDemon.card,
    title: 'event_10700',
    line: ['选择神族或魔族，为“星辰公会”而战', 'Take a side, and fight for Night Watch'],
    lineName: 'txt_line',
    alone: true,
    help: true,
    time: false,
    head: (
      <>
        <TimeLeft name="txt_period" />
        <Count
          name="txt_date"
          sample={['挑战期：12月21日-12月27日', 'Challenge: 12/21-12/27']}
          align={undefined}
          width={340}
          height={40}
        />
      </>
    ),
    controllers: { state: ['challenge', 'result'] },
  },
  <>
    <ModeScore name="txt_score" sample="540">
      <SideButton name="btn_rank" title={['排行', 'Ranks']} picture="trophy" />
      <SideButton name="btn_task" title={['任务', 'Tasks']} picture="scroll" />
      <SideButton name="btn_shop" title={['兑换', 'Trade']} picture="divine-feather" />
      <SideButton name="btn_activity" title={['礼包', 'Packs']} picture="wrapped-gift" />
    </ModeScore>
    <Room />
    <row height={190} gap={12} margin={[8, 0, 0, 0]}>
      <ItemSelectButton name="button_god" />
      <ItemSelectButton name="button_devail" pages={{ faceto: 'demon' }} />
    </row>
    <Room />
    <row height={92}>
      <Caption
        name="txt_group_type"
        sample="god_vs_demon_text_demon_team"
        size={30}
        align={undefined}
        width={300}
        height={50}
        margin={[30, 0, 0, 8]}
      />
      <ModeButtons show={{ state: 'challenge' }} />
    </row>
    <TeamWithGem />
    <Actions>
      <MatchButton name="btn_play" show={{ state: 'challenge' }} />
      <Caption text="god_vs_demon_over" size={30} width={580} height={80} show={{ state: 'result' }} />
    </Actions>
    <ItemPartnerDrop name="itemPartnerDrop" right={40} bottom={52} show={{ state: 'challenge' }} />
  </>,
)
