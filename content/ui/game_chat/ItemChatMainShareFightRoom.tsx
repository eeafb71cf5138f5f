import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'
import { ItemChatHero } from './ItemChatHero'

const note = { align: 'center', width: 112, height: 60, size: 20 } as const

/** The invitation to a room: what is played, the host's team, and the way in. */
export const ItemChatMainShareFightRoom = component(
  { width: 430, height: 144, controllers: { state: ['open', 'own', 'closed'], gem: ['none', 'gem'] } },
  <Card
    fill
    look="warm"
    gap={8}
    padding={[12, 12, 18, 14]}
    looks={{ state: { closed: { src: card('dull') } } }}
  >
    <row gap={8} height={36}>
      <image src={icon('crossed-swords', 34)} />
      <Heading name="txt_title" sample="chat_share_room_fight_14" size={23} grow={1} height={36} />
      <row gap={2} width={90} show={{ gem: 'gem' }}>
        <loader name="loader_gem" width={36} height={36} sample={icon('gem-stone', 36)} />
        <Note name="txt_gem" sample="Lv.3" width={52} height={36} size={20} />
      </row>
    </row>
    <row gap={4} grow={1}>
      <list
        name="list_hero"
        of={ItemChatHero}
        layout="row"
        gap={3}
        scroll={false}
        selection="none"
        grow={1}
        height={60}
        sample={5}
      />
      <stack width={112}>
        <ButtonMain
          name="btn_join"
          title={['加入', 'Join']}
          width={112}
          height={66}
          show={{ state: 'open' }}
        />
        <Note text={['等待中…', 'Waiting…']} {...note} show={{ state: 'own' }} />
        <Note text="chat_share_room_closed" {...note} show={{ state: 'closed' }} />
      </stack>
    </row>
  </Card>,
)
