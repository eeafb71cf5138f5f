import type { Picture } from '#views'
import { hammers, shields } from './moves'
import { opening } from './opening'
import {
  bar,
  clearHint,
  clearHintEnglish,
  groove,
  healthNotice,
  healthNoticeEnglish,
  hintMark,
  strip,
} from './parts'

/** Pictures of the loading screen by file name. */
export const pictures: Readonly<Record<string, () => Picture>> = {
  'h5-31111333.jpg': () => opening('chinese'),
  'h5-31111333_en.jpg': () => opening('latin'),
  '经验凹槽.png': groove,
  '经验条.png': bar,
  'tishi.png': hintMark,
  'font_qhc.png': clearHint,
  '3_03.png': strip,
  'plate_number.png': healthNotice,
  'font_qhc_en.png': clearHintEnglish,
  'plate_number_en.png': healthNoticeEnglish,
  // Some hosts have files of their own, in which their publishers may put their marks.
  'h5-31111333-toutiao.jpg': () => opening('chinese'),
  'plate_number_app.png': healthNotice,
  'aocao.png': groove,
  'tiao.png': bar,
}

/** Films by the name of their sheet and the beginning of their frames' names. */
export const films: Readonly<Record<string, { frames: () => Picture[]; prefix: string }>> = {
  comp: { frames: shields, prefix: '0_' },
  res: { frames: hammers, prefix: '1_' },
}
