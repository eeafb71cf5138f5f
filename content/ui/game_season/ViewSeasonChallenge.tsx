import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { Amount } from '../theme/Amount'
import { eventPage } from '../theme/events'
import { HostBelow } from '../theme/Host'
import { TabList, TimeLeft } from '../theme/lists'
import { seasonFaces } from '../theme/seasons'
import { GearShelf, GoodsShelf, TaskList } from '../theme/shelves'
import { Caption } from '../theme/texts'

/** The season's side track: tasks, packs and a shop for its coins. */
export const ViewSeasonChallenge = eventPage(
  {
    ...seasonFaces({ tab: ['challenge', 'feats', 'gifts', 'recharge', 'exchange'] }),
    title: 'season_challenge',
    alone: true,
    help: true,
    time: false,
    head: <TimeLeft holder="time_left" />,
  },
  <>
    <row height={44} gap={10} margin={[-62, 0, 0, 0]}>
      <row live width={248} gap={8}>
        <Amount
          held
          width={120}
          text="txt_honour"
          picture={icon('reminder-ribbon', 36)}
          sample="120"
          size={22}
        />
        <Amount held width={120} text="txt_coins" picture={icon('honour-coin', 36)} sample="1200" size={22} />
      </row>
      <Caption text="season_challenge_honnor_progress_desc" size={20} align="right" width={154} height={44} />
      <ProgressCommon name="progress_honour" grow={1} pages={{ tint: 'gold' }} />
    </row>
    <TabList titles={['season_tab_challenge', 'season_tab_feats', 'season_tab_gifts']} />
    <column grow={1}>
      <HostBelow hero="frog" thing="honour-coin" bottom={24} />
      <TaskList fill show={{ tab: ['challenge', 'feats', 'recharge'] }} />
      <column fill gap={6} show={{ tab: ['gifts', 'exchange'] }}>
        <Caption
          text={['荣誉币仅限本赛季使用', 'Honour coins expire with the season']}
          size={20}
          height={30}
        />
        <stack grow={1}>
          <GearShelf name="list_gift" fill show={{ tab: 'gifts' }} />
          <GoodsShelf fill show={{ tab: 'exchange' }} />
        </stack>
      </column>
      <ButtonMain
        name="btn_reset"
        title={['重置任务', 'Reset tasks']}
        center="x"
        bottom={12}
        width={280}
        hidden
      />
    </column>
  </>,
)
