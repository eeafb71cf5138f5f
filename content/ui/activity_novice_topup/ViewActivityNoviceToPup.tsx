import { EventType } from '../../../src/modules/activitys/EventType'
import { picture } from '../../art/svg'
import { heroAt } from '../../skeletons/portrait'
import { eventPage, type Face, FaceOf, HubHost } from '../theme/events'
import { TimeLeft } from '../theme/lists'
import { GearShelf } from '../theme/shelves'
import { Caption } from '../theme/texts'

/** By the client type of a group. */
const faces: Record<string, Face> = {
  [EventType.starterPacks]: {
    colour: '#f59a23',
    host: 'hen',
    picture: 'hatching-chick',
    motif: ['wrapped-gift', 'sparkles'],
  },
  [EventType.lineUpPacks]: {
    colour: '#3f7df0',
    picture: picture(
      'event-trio',
      190,
      190,
      heroAt('ninja', -16, 22, 124) + heroAt('elf', 82, 22, 124) + heroAt('wizard', 20, 34, 156),
    ),
    motif: ['crossed-swords', 'shield'],
  },
  [EventType.rookiePacks]: {
    colour: '#35b56a',
    host: 'penguin',
    picture: 'wrapped-gift',
    motif: ['seedling', 'coin'],
  },
  [EventType.dailyPacks]: {
    colour: '#ef5a8a',
    host: 'rabbit',
    picture: 'shopping-bags',
    motif: ['gem-stone', 'coin'],
  },
  [EventType.advancedPacks]: {
    colour: '#1fa9c9',
    host: 'robot',
    picture: 'rocket',
    motif: ['star', 'gem-stone'],
  },
}

/** A group of gift packs. */
export const ViewActivityNoviceToPup = eventPage(
  {
    face: Object.entries(faces).map(([group, face]) => <FaceOf key={group} face={face} show={{ group }} />),
    titleSample: 'event_10011',
    line: ['好东西打包带走，比商店更划算！', 'Great bundles, for less than in the shop!'],
    lineName: 'txt_line',
    time: 'txt_time_num',
    head: (
      <TimeLeft
        name="txt_day_time"
        picture="sunrise"
        width={280}
        show={{ needTime: ['package group A', 'package group B'] }}
      />
    ),
    controllers: {
      group: Object.keys(faces),
      isOver: ['no packs', 'packs'],
      needTime: ['no daily time', 'package group A', 'package group B'],
    },
    sample: { pages: { isOver: 'packs', needTime: 'package group A' } },
  },
  <>
    <HubHost hero="sphinx" thing="shopping-bags" />
    <GearShelf name="list_gift" />
    <Caption center text={['礼包正在补货', 'More packs are on their way']} show={{ isOver: 'no packs' }} />
  </>,
)
