import { LanguageContorl } from '@/common/language/LanguageContorl'

/** Texts of the time before the word table is there. */
export type Label = readonly [chinese: string, english: string]

export const labels = {
  failed: ['游戏文件没有加载完，请检查网络', "Some of the game couldn't load. Are you online?"],
  again: ['点这里再试一次', 'Tap to try again'],
  newVersion: ['游戏有新版本了', "There's a new version of the game"],
  update: ['点这里更新', 'Tap to update'],
  ageMark: ['12+\n适龄提示', '12+\nAge'],
  age: [
    '本游戏适合12岁及以上玩家，未成年人请在家长监护下游戏',
    "For players aged 12 and over. Under 18? Play with a parent's permission",
  ],
  ok: ['知道了', 'OK'],
} satisfies Record<string, Label>

/** What every player should know, one after the other. */
export const hints: readonly Label[] = [
  ['两个同星的相同英雄，合成高一星的随机英雄', 'Two matching heroes merge into a stronger random one'],
  ['能量可以召唤英雄，也可以提升英雄等级', 'Energy summons heroes and levels them up'],
  ['和好友合作，一起守住城堡', 'Team up with a friend and hold the castle together'],
]

/** The word table is not loaded yet. */
export const say = ([chinese, english]: Label): string =>
  LanguageContorl.getInstance().getLanguageWordKey() === 'en' ? english : chinese
