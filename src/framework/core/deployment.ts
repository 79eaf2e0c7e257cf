/** What a deployment sets: addresses and telephone numbers. All values here are invented. */
export const DEPLOYMENT = {
  api: {
    production: 'https://api.bank.example/sndapi',
  },
} as const;
