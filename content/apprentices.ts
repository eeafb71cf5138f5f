/** The letters about a mentorship. */
export const MentorMail = { graduated: 824001, lostTime: 824002, ended: 824003, begun: 824004 } as const
