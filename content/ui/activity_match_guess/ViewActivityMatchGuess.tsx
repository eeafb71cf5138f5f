import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Amount } from '../theme/Amount'
import { eventPage } from '../theme/events'
import { HostBelow } from '../theme/Host'
import { CHAT_LINE } from '../theme/home'
import { TabList } from '../theme/lists'
import { Foot } from '../theme/Page'
import { GoodsShelf } from '../theme/shelves'
import { Caption, Title } from '../theme/texts'
import { ButtonMatchGuessStage } from './ButtonMatchGuessStage'
import { ItemOthers } from './ItemOthers'
import { ViewMatchGuess } from './ViewMatchGuess'
import { ViewMatchGuessMine } from './ViewMatchGuessMine'

const staged = { page: ['guess', 'me'] }
const under = (top: number) => ({ left: 0, right: 0, top, bottom: 0 })

/** Guessing on a knockout: how it stands, and behind that the pairs, the own stakes and the shop. */
export const ViewActivityMatchGuess = eventPage(
  {
    face: { colour: '#1f8fb8', host: 'owl', picture: 'crystal-ball', motif: ['ticket', 'trophy'] },
    title: 'event_10500',
    line: ['谁能笑到最后？支持你的冠军！', 'Who will be the last one standing?'],
    lineName: 'txt_line',
    time: false,
    help: true,
    alone: true,
    controllers: { page: ['main', 'guess', 'me', 'shop'] },
    head: (
      <>
        <Caption
          name="txt_date"
          sample="2026/12/21-2026/12/28"
          size={22}
          align={undefined}
          width={330}
          height={40}
        />
        <Amount
          held
          width={220}
          icon="loader_icon"
          picture={icon('guess-ticket', 36)}
          text="txt_coin_num"
          sample="300"
        />
      </>
    ),
  },
  <stack grow={1}>
    <loader name="loader_back" left={-16} right={-16} top={0} bottom={-24} touchable={false} />
    <column fill gap={6} show={{ page: 'main' }}>
      <Title name="txt_stage" sample="match_guessing_text_state1" size={36} height={48} />
      <Caption
        name="txt_leftTime"
        sample="match_guessing_text_matching"
        color={theme.tints.gold[0]}
        height={34}
      />
      <list name="list_result" of={ItemOthers} selection="none" grow={1} gap={8} sample={2} />
      <Foot gap={10}>
        <ButtonSecond name="btn_me" title={['我的', 'Mine']} width={160} />
        <ButtonMain name="btn_stake" title={['去竞猜', 'Guess']} width={250} />
        <ButtonMain name="btn_check" title={['看赛况', 'Matches']} width={250} center />
        <ButtonSecond name="btn_shop" title={['商店', 'Shop']} width={160} />
      </Foot>
      {/* Home's chat line lies at the lower edge. */}
      <graph height={CHAT_LINE - 24} width={1} />
    </column>
    <TabList name="group_tab" left={0} right={0} top={0} show={{ page: ['guess', 'me', 'shop'] }} />
    <row left={0} right={0} top={94} justify="between" show={staged}>
      {[8, 4, 2, 1].map(players => (
        <ButtonMatchGuessStage key={String(players)} name={`btn_${players}`} />
      ))}
    </row>
    <ViewMatchGuess name="panel_match_guess" {...under(164)} show={{ page: 'guess' }} />
    <ViewMatchGuessMine name="panel_my" {...under(164)} show={{ page: 'me' }} />
    <HostBelow hero="drummer" thing="trophy" bottom={24} show={{ page: 'shop' }} />
    <GoodsShelf name="list_shop" {...under(94)} show={{ page: 'shop' }} />
  </stack>,
)
