/** The live broadcast puts itself here. Without it, the notice board has no tab for it. */
export const noticeHooks = {
  live: undefined as
    | {
        /** `status` is 2 while the main channel broadcasts. */
        getChannelsLiveInfo(answer: (info: { readonly status: number } | undefined) => void): void
        watch(): void
      }
    | undefined,
}
