export const DashboardFlowNames = {
  dashboard: {
    flowName: 'dashboard',
    moduleName: 'private/dashboard',
    steps: ['dashboard'],
    addMoney: { flowName: 'addMoney', moduleName: 'private/dashboard/addMoney', steps: ['main'] },
    addNewCreditCard: { flowName: 'addNewCreditCard', moduleName: 'private/dashboard/addNewCreditCard', steps: ['home'] },
  },
} as const;
