/** The version of the app that testers see. The stores' one stands in `app-config.json`. */
export const APP_PACKAGE = { version: '1.12.4-prod' } as const;
