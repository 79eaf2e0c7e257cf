/*
 * Answers the choices for adding a remittance beneficiary, step by step: country, delivery type,
 * bank or agent, branch or location, then currency. Each request repeats the earlier choices in
 * its path or query, and the small finders at the top look them up again in NETWORK, so nothing is
 * kept between calls. A finder for a single item refuses an unknown choice, while the lists come
 * back empty where a country or payer has nothing to offer.
 */
import { refuse, text } from '../../routes/answers.ts';
import { entries } from '../../routes/lists.ts';
import { domain, type Call, type Route } from '../../routes/routes.ts';
import { CURRENCIES, DELIVERY_TYPES, isDynamic, NETWORK, payerOf, payersOf, type Country, type Office, type Payer } from './network.ts';

const unknown = (what: string, { query }: Call) => refuse(400, 'UNKNOWN_CHOICE', `no such ${what}: ${query.toString()}`);

/**
 * The path parameter wins over the query, so one finder serves both kinds of route.
 */
const country = (call: Call): Country => NETWORK[call.params['country'] ?? call.query.get('country')] ?? unknown('country', call);
const payers = ({ query }: Call) => payersOf(query.get('country'), query.get('deliveryType'));
/**
 * Most routes name the payer in deliveryDetail1; the agent routes at the end pass deliveryDetail0
 * instead.
 */
const payer = (call: Call, name = 'deliveryDetail1'): Payer =>
  payerOf(call.query.get('country'), call.query.get('deliveryType'), call.query.get(name)) ?? unknown('bank or agent', call);
/**
 * A payer without offices is refused in the same way as an unknown office key.
 */
const office = (call: Call): Office =>
  payer(call).offices?.find(({ key }) => key === call.query.get('deliveryDetail2')) ?? unknown('branch or location', call);

/**
 * The default makes a payer without offices answer an empty list.
 */
const named = (list: readonly (Payer | Office)[] = []) => entries(list.map(({ key, name }) => [key, ...name]));
/**
 * Each code needs a row in CURRENCIES, as spreading a missing one into the array would throw.
 */
const currencies = (codes: readonly string[]) => entries(codes.map((code) => [code, ...CURRENCIES[code]]));
/**
 * With an office chosen, its own currencies count, and the payer's apply if it has none. Without
 * deliveryDetail2 the office is not looked up at all.
 */
const currenciesOfOffice: Route = (call) =>
  currencies((call.query.get('deliveryDetail2') && office(call).currencies) || payer(call).currencies);
/**
 * Joins the payers of both courier types, and a country with neither gives an empty list. The
 * courier currencies route compares only the part of a key before its first hyphen, so 12 would
 * find 12-3.
 */
const couriers = (call: Call) => ['COURIER', 'DIRCOUR'].flatMap((type) => country(call).payers[type] ?? []);

function config(call: Call) {
  const [code, type, id] = ['countryCode', 'deliveryType', 'entityId'].map((name) => call.query.get(name));
  // The directory of couriers is the same for both of their delivery types.
  const types = call.query.get('branchId') ? ['COURIER', 'DIRCOUR'] : [type];
  // The first match among the types wins. An id that matches none is refused, but having no id is
  // fine and leaves the choice to the next line.
  const chosen = id ? (types.map((one) => payerOf(code, one, id)).find(Boolean) ?? unknown('payout point', call)) : undefined;
  // The payout point's own fields come first, then those of the country and delivery type, then an
  // empty list.
  return chosen?.config ?? NETWORK[code ?? '']?.configs?.[type ?? ''] ?? [];
}

function dynamicFields(call: Call) {
  const { query } = call;
  const agent = payerOf(query.get('countryCode'), query.get('deliveryType'), query.get('agent'));
  // An agent that is missing or does not pay in the currency is refused. A request without a
  // currency looks for an empty code.
  return agent?.currencies.includes(query.get('currency') ?? '') ? agent.dynamic : unknown('agent with this currency', call);
}

/**
 * Dynamic delivery types are offered only to customers with the role FUNC_MGRAM_NEW. In the cities
 * route a city without a state counts as null, which is also what the query gives when no state is
 * sent, so such cities appear only then.
 */
export default domain({
  'GET /private/v1/sendora/countries': () => entries(Object.entries(NETWORK).map(([key, { name }]) => [key, ...name])),
  'GET /private/v1/sendora/nationalities': () => entries(Object.entries(NETWORK).map(([key, { nationality }]) => [key, ...nationality])),
  'GET /private/v1/sendora/delivery_types/{{country}}': (call) =>
    entries(
      Object.keys(country(call).payers)
        .filter((type) => !isDynamic(type) || call.customer.roles.includes('FUNC_MGRAM_NEW'))
        .map((type) => [type, ...DELIVERY_TYPES[type]]),
    ),
  'GET /private/v1/sendora/addben/fields/config': config,
  'GET /private/v1/sendora/addben/fields/dynamic_fields': dynamicFields,

  'GET /private/v1/sendora/banks': (call) => entries(payers(call).map(({ key, name }) => [Number(key), ...name])),
  'GET /private/v1/sendora/banks/info_id': (call) => {
    // The Y or N tells whether this bank has branches to choose from; an empty list of offices
    // would still say Y.
    const { key, name, offices } = payer(call);
    return { bankId: key, bankName: text(...name), branchTypeCheck: offices ? 'Y' : 'N' };
  },
  'GET /private/v1/sendora/branches/country_agent': (call) => named(payer(call).offices),
  'GET /private/v1/sendora/branches/info': (call) => {
    const { name, address, city } = office(call);
    return { branchName: text(...name), branchAddress: address, branchCity: city };
  },
  'GET /private/v1/sendora/currencies/country_branch': currenciesOfOffice,

  'GET /private/v1/sendora/agents/pickup': (call) => named(payers(call)),
  'GET /private/v1/sendora/agents/pickup_ind': (call) => ({ flagPickUpInd: !payer(call).offices }),
  'GET /private/v1/sendora/locations/country_agent': (call) =>
    Object.fromEntries(payer(call).offices?.map(({ key, name }) => [key, text(...name)]) ?? []),
  'GET /private/v1/sendora/locations/id': (call) => {
    // The office's city is what goes out as locationState.
    const { name, address, city } = office(call);
    return { locationName: text(...name), locationAddress: address, locationState: city };
  },
  'GET /private/v1/sendora/currencies/country_location': currenciesOfOffice,

  'GET /private/v1/sendora/couriers2/dir/{{country}}': (call) => named(couriers(call)),
  'GET /private/v1/sendora/currencies/couriers': (call) =>
    currencies(
      (couriers(call).find(({ key }) => key.split('-')[0] === call.query.get('deliveryDetail1')) ?? unknown('courier', call)).currencies,
    ),

  'GET /private/v1/sendora/countries/states/{{country}}': (call) => entries(country(call).states ?? []),
  'GET /private/v1/sendora/cities': (call) =>
    entries((country(call).cities ?? []).filter(([, , state = null]) => state === call.query.get('state')).map(([en, ar]) => [en, en, ar])),
  'GET /private/v1/sendora/agents/country_state_city': (call) =>
    named(country(call).payers['MONEYGRAM PICKUP']?.filter(({ city }) => city === call.query.get('city'))),
  // These two are also asked before there is an agent.
  'GET /private/v1/sendora/agents/info': (call) => {
    // Without an agent the answer is an empty object, where payer would have refused the request.
    if (!call.query.get('deliveryDetail0')) return {};
    const { name, city } = payer(call, 'deliveryDetail0');
    return { agentName: text(...name), agentAddress: `12 Market Street, ${city}`, agentPhone: '+1 555 010 0199' };
  },
  'GET /private/v1/sendora/currencies/country_agent': (call) => {
    // Takes the first of the two that has a value, so deliveryDetail0 wins when both are sent.
    // With neither, the list is empty.
    const name = ['deliveryDetail0', 'deliveryDetail1'].find((one) => call.query.get(one));
    return name ? currencies(payer(call, name).currencies) : [];
  },
});
