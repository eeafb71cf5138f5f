import { ItemId, ItemType } from '../../src/modules/item_datas/itemKinds'
import { card, type Goods, lasting, look, stacking } from '../items'
import { Good } from '../prizes'
import { settings } from '../settings'

export default [
  { id: settings.item_id_gold.value, drawing: 'coin', quality: 2, ...stacking },
  { id: settings.item_id_diamond.value, drawing: 'gem-stone', quality: 3, ...stacking },
  { id: settings.item_id_rainbow.value, drawing: 'rainbow-beans', quality: 4, ...stacking },
  { id: settings.item_id_colours.value, drawing: 'scarf', quality: 3, ...stacking },
  { id: settings.item_id_gold_mask.value, drawing: 'gold-mask', quality: 4, ...stacking },
  { id: settings.item_id_cooparationCard.value, drawing: 'handshake', quality: 2, ...stacking },
  { id: settings.item_id_legendary_mark.value, drawing: 'legend-mark', quality: 5, ...stacking },
  { id: settings.recharge_ticket_id.value, drawing: 'admission-tickets', quality: 4, ...stacking },
  { id: Good.adTicket, drawing: 'ad-ticket', quality: 2, ...stacking },
  // Materials.
  { id: settings.item_id_evolve_stone.value, drawing: 'evolution-stone', quality: 3, ...stacking },
  { id: Good.chaosStone, drawing: 'chaos-stone', quality: 4, ...stacking },
  { id: Good.scroll, drawing: 'scroll', quality: 2, ...stacking },
  // Cards that work for a time.
  {
    id: ItemId.doubleMedalCard,
    info_word: 'txt_double_medal_time1',
    drawing: 'military-medal',
    quality: 4,
    ...card,
    ...lasting(3),
  },
  {
    id: ItemId.autoQueueCard,
    info_word: 'txt_auto_queue_content',
    drawing: 'hourglass-not-done',
    quality: 3,
    ...card,
    ...lasting(7),
  },
  // Heads.
  { id: settings.createRole_headID.value, drawing: 'cat-face', quality: 1, ...look(ItemType.head, 5) },
  { id: 1002, drawing: 'dog-face', quality: 1, ...look(ItemType.head, 10) },
  { id: 1003, drawing: 'owl', quality: 3, ...look(ItemType.head, 20) },
  { id: 1004, drawing: 'unicorn', quality: 4, ...look(ItemType.head, 50) },
] satisfies Goods[]
