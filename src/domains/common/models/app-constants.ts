/** Until noon by the phone's clock. */
export const isMorning = (): boolean => new Date().getHours() < 12;
