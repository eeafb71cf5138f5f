import { EventType } from '../../../src/modules/activitys/EventType'
import { MilestoneTrack } from '../theme/drawing'
import { eventPage, facesBy } from '../theme/events'
import { TimeLeft } from '../theme/lists'
import { GearShelf } from '../theme/shelves'
import { ItemGrowPack } from './ItemGrowPack'

/** Packs that bring growth points, and the prizes that these open. */
export const ViewActivityGrowUp = eventPage(
  {
    ...facesBy('variant', {
      [EventType.sproutPacks]: {
        colour: '#7ab82a',
        host: 'sprout',
        picture: 'potted-plant',
        motif: ['droplet', 'sun'],
      },
      [EventType.growthPacks]: {
        colour: '#23935f',
        host: 'koala',
        picture: 'deciduous-tree',
        motif: ['red-apple', 'leaf-fluttering-in-wind'],
      },
    }),
    titleSample: 'event_10067',
    line: ['礼包带来成长值，成长值能换好礼！', 'Packs earn growth points, and points earn gifts!'],
    lineName: 'txt_line',
    help: true,
    purse: <TimeLeft name="txt_points" picture="seedling" sample={['成长值 240', 'Growth 240']} />,
  },
  <>
    <MilestoneTrack name="list_milestone" margin={[0, -16, -8, -16]} sample={5} />
    <GearShelf of={ItemGrowPack} />
  </>,
)
