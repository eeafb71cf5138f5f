import type { PTCL_S_Role_FightBalance } from '@/modules/protocol/fight'
import type { CSVDuelMatchFigthPlayer } from '@/staticdata/matches'
import type { BattlePlayerSkillTableData } from '@/staticdata/skills'
import type { BOTower } from '../tower/BOTower'
import type { VOMonster } from '../vos/VOMonster'
import type { VOTower } from '../vos/VOTower'

/** What the battle tells the panels around the field. They put themselves here. */
export const hud = {
  /** Energy, the cost of a summon or the count of kills has changed. */
  setSpUI: (): void => {},
  /** Energy that an effect gives or takes rises beside its counter. */
  floatEnergy: (_amount: number): void => {},
  updateHp: (_camp: number): void => {},
  roundOpens: (): void => {},
  /** 0: monsters come, 1: the boss. The time until it is `PveStateControl.monsterPhase.timeLeft`. */
  setPveMonsterOrBoss: (_phase: 0 | 1): void => {},
  bossEnters: (_monsterId: number): void => {},
  /** Counted from 0. */
  nextWaveComes: (_wave: number): void => {},
  stopGameTimer: (): void => {},
  updateMonsterCloseFinal: (_isClose: boolean): void => {},
  /** The badge on a hero's card. */
  updateHeroIconFunctionData: (_camp: number, _heroId: number, _value: number): void => {},
  /** A hero has gathered attributes. */
  updataSuperExtAttribute: (): void => {},
  /** A bar on an own hero's card. */
  updateDeckBar: (
    _heroId: number,
    _bar: 'gundam' | 'mixLevel',
    _passedMs: number,
    _fullMs: number,
  ): void => {},
  // The gauges on the players' figures.
  updatePlayerSkillIcon: (_camp: number, _icon: string): void => {},
  updatePlayerSkillCD: (_camp: number, _remainingMs: number, _fullMs: number): void => {},
  /** A most of 0: there is no limit. */
  updatePlayerSkillNum: (_camp: number, _uses: number, _mostUses: number): void => {},
  updatePlayerSkillSummonNum: (_text: string): void => {},
  playerSkillReleased: (_camp: number, _skill: BattlePlayerSkillTableData): void => {},
  updateTrainerSkillCD: (
    _camp: number,
    _passedMs: number,
    _chargeMs: number,
    _charges: number,
    _mostCharges: number,
    _isCharging: boolean,
  ): void => {},
  /** The experience of a duel's spirit has changed, and perhaps its level. */
  updataDuelPlayer: (): void => {},
  duelSkillReleased: (_level: CSVDuelMatchFigthPlayer): void => {},
  /** One of `Advice`, with its place in the deck or its two squares. */
  setHelper: (_advice: number, _a?: number, _b?: number): void => {},
  hideHelper: (): void => {},
  /** Hero card, chat and music make way for the end screen. */
  closeForEnd: (): void => {},
  /** The field is still to be looked at for a moment; `then` opens the end screen. */
  showLastBlow: (_result: PTCL_S_Role_FightBalance, then: () => void): void => then(),
  /** `isNew`: the boss has just come, so its bar fills. */
  setBossHp: (_boss: VOMonster, _isNew = false): void => {},
  /** It was killed, or has arrived at the end of its path. */
  monsterGone: (_monster: VOMonster, _isKilled: boolean): void => {},
  /** Co-op: the next wave is announced; a boss of the waves has come. */
  waveBegan: (_wave: number): void => {},
  setBossIcon: (): void => {},
  updatePveDamageAnimation: (): void => {},
  /** The other player has left, and a robot plays for them; or they are back. */
  updateOtherPresence: (): void => {},
  /** The other player has levelled a hero. */
  updateOtherHeros: (): void => {},
  addBuildTowerInfo: (_tower: BOTower): void => {},
  /** The tower says what one of these groups has, if there are any. */
  addTowerPopWord: (_tower: VOTower, _wordGroups: readonly number[]): void => {},
}
