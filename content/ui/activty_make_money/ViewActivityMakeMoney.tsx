import { EventType } from '../../../src/modules/activitys/EventType'
import { eventPage, facesBy, HubHost } from '../theme/events'
import { GearShelf } from '../theme/shelves'

/** Packs that open one after the other, or a few picked ones. */
export const ViewActivityMakeMoney = eventPage(
  {
    ...facesBy('chain', {
      [EventType.giftTrail]: {
        colour: '#e58a2e',
        host: 'gunner',
        picture: 'national-park',
        motif: ['footprints', 'wrapped-gift'],
      },
      [EventType.gemTrail]: {
        colour: '#1a9fb0',
        host: 'captain',
        picture: 'desert-island',
        motif: ['footprints', 'gem-stone'],
      },
      [EventType.giftPicks]: {
        colour: '#6a4be0',
        host: 'king',
        picture: 'rosette',
        motif: ['gem-stone', 'ribbon'],
      },
      [EventType.runePicks]: {
        colour: '#a43fc2',
        host: 'sage',
        picture: 'rune-stone',
        motif: ['sparkles', 'ribbon'],
      },
      [EventType.giftStairs]: {
        colour: '#d9a312',
        host: 'pixiu',
        picture: 'money-bag',
        motif: ['coin', 'ladder'],
      },
    }),
    titleSample: 'event_10156',
    line: 'pack_chain_trail',
    lineName: 'txt_info',
    transitions: {
      move: [{ child: 'list_gift', property: 'move', ms: 350, from: [0, 120], to: [0, 0], ease: 'cubicOut' }],
    },
  },
  <>
    <HubHost hero="hamster" thing="wrapped-gift" />
    <GearShelf name="list_gift" />
  </>,
)
