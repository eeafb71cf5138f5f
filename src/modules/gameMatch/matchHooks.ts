import type { PanelControl } from '@/common/scene/PanelControl'
import type { BattleSetup } from '@/modules/battle/base/BattleSetup'
import type { PTCL_S_Match_BanPick } from '@/modules/protocol/match'
import type { PTCL_T_HeroIndexData } from '@/modules/protocol/records'
import type { Component } from '@/uikit/Component'

export type FightingHero = Pick<PTCL_T_HeroIndexData, 'heroID' | 'heroLevel'> & Partial<PTCL_T_HeroIndexData>

/** What the way into a battle asks and tells the modes and features around it. Each puts itself here. */
export const matchHooks = {
  /** By show type: what a mode sends along with its request. `matchKinds` adds what the role knows. */
  params: {} as Record<number, (() => number[]) | undefined>,
  /** By show type: who fights, where that isn't the chosen line-up. */
  heroes: {} as Record<number, (() => readonly FightingHero[] | undefined) | undefined>,
  /** By fight type: what a mode adds to the setup of its battle. */
  setup: {} as Record<number, (() => Partial<BattleSetup>) | undefined>,
  /** The search was given up: a hub that meant to take the player back after the battle forgets that. */
  cancelled: (): void => {},
  /** The chat's entrance lies above the panels as long as any of those that ask for it is open. */
  liftChat: (_panel: Pick<PanelControl<Component>, 'scene'>, _isWanted: boolean): void => {},
  /** The player streams right now. */
  isLive: (): boolean => false,
  /** A search for a battle begins, or is given up. */
  setTogether: (_isSearching: boolean): void => {},
  /** A streamer's battle is being found: its versus show is left out of the picture. */
  isTogether: (): boolean => false,
  /** Lets a streamer open a room for their viewers. */
  inviteViewers: (): void => {},
  banPick: {
    updateBanPickTableData: (_fightType: number, _params: readonly number[]): void => {},
    updateMatchData: (_result: PTCL_S_Match_BanPick): void => {},
    /** The ban-pick room shows the two players, and leads into the battle by itself. */
    isShowing: (): boolean => false,
    /** Leads back into a room where heroes are still banned or picked. False: there is none. */
    reopen: (): boolean => false,
  },
  /** The campaign that the tutorial's step asks for; 0: the first one. */
  guideCampaign: (): number => 0,
  mythicPlusCampaign: (): number => 0,
}
