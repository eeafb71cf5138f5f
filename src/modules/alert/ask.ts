import type { Done } from '@/engine/Callback'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { AlertButtons, AlertControl, LOSS, type Question } from './panel_normal_alert/AlertControl'

interface Answer {
  readonly yes: WordKey
  /** "Cancel" unless it says more. */
  readonly no?: WordKey
  /** The first button is red: something is gone for good. */
  readonly isLoss?: true
}

const ANSWERS = {
  buy: { yes: 'answer_buy' },
  change: { yes: 'answer_change' },
  choose: { yes: 'answer_choose' },
  delete: { yes: 'answer_delete', no: 'answer_keep', isLoss: true },
  draw: { yes: 'answer_draw' },
  giveUp: { yes: 'answer_give_up', no: 'answer_play_on', isLoss: true },
  goOn: { yes: 'answer_go_on', no: 'answer_back' },
  handOver: { yes: 'answer_hand_over', isLoss: true },
  help: { yes: 'answer_help' },
  join: { yes: 'answer_join' },
  leave: { yes: 'answer_leave', no: 'answer_stay', isLoss: true },
  link: { yes: 'answer_link' },
  levelUp: { yes: 'answer_level_up' },
  lower: { yes: 'answer_lower', no: 'answer_keep', isLoss: true },
  newCard: { yes: 'answer_new_card', no: 'answer_keep' },
  nextRound: { yes: 'answer_next_round', no: 'answer_stay' },
  open: { yes: 'answer_open' },
  pay: { yes: 'answer_pay' },
  plant: { yes: 'answer_plant' },
  playOn: { yes: 'answer_play_on' },
  remake: { yes: 'answer_remake', no: 'answer_keep', isLoss: true },
  remove: { yes: 'answer_remove', no: 'answer_keep', isLoss: true },
  replace: { yes: 'answer_replace' },
  reset: { yes: 'answer_reset', isLoss: true },
  rootOut: { yes: 'answer_root_out', no: 'answer_keep', isLoss: true },
  save: { yes: 'answer_save' },
  shop: { yes: 'answer_shop' },
  start: { yes: 'answer_start' },
  takeOff: { yes: 'answer_take_off' },
  block: { yes: 'answer_block', isLoss: true },
  unequip: { yes: 'answer_unequip' },
  unlock: { yes: 'answer_unlock' },
  use: { yes: 'answer_use' },
  watch: { yes: 'answer_watch' },
} satisfies Record<string, Answer>

/** What may stand below a question. With `costs`, only who can pay them gets on; at `endTime` the box closes by itself. */
interface Besides
  extends Pick<Question, 'costs' | 'checkBoxText' | 'endTime' | 'timeLabel' | 'overTimeText' | 'player'> {
  readonly refused?: Done
}

/** Asks a question whose buttons say what they do. Names of players in it pass through `escapeMarkup`. */
export function ask(
  question: string,
  answer: keyof typeof ANSWERS,
  agreed: Done,
  { refused, ...besides }: Besides = {},
): void {
  const { yes, no, isLoss }: Answer = ANSWERS[answer]
  AlertControl.getInstance().show({
    ...besides,
    content: question,
    btnType: besides.costs ? AlertButtons.bothBelowCost : AlertButtons.both,
    okHandler: agreed,
    noHandler: refused,
    okContent: word(yes),
    noContent: no && word(no),
    loaderType: isLoss ? LOSS : 0,
  })
}
