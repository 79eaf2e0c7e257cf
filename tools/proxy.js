// The development server hands these on to the simulated bank, so that both share one origin and its cookie.
const target = process.env.BANK_URL;
export default Object.fromEntries(['/sndapi', '/control', '/documents', '/guide'].map((path) => [path, { target }]));
