interface Program {
  readonly name: string;
  readonly version?: string;
}
/** The parsed user-agent string. */
export interface UserAgent {
  readonly browser?: Program;
  readonly os?: Program;
  /** Nothing for a desktop. */
  readonly device?: 'mobile' | 'tablet';
}

/** The first match wins: most user-agent strings name other systems and browsers too. */
const systems = {
  HarmonyOS: /harmonyos(?:[ /]([\d.]+))?/i,
  'Windows Phone': /windows phone(?: os)?(?:[ /]([\d.]+))?/i,
  KaiOS: /kaios\/([\d.]+)/i,
  iOS: /(?:iphone|ipad|ipod).*? os ([\d_]+)/i,
  Android: /android(?:[ /-]([\d.]+))?/i,
  Windows: /windows nt ([\d.]+)/i,
  macOS: /mac os x ([\d_.]+)/i,
  Linux: /linux/i,
};
const browsers = {
  Edge: /edg\w*\/([\d.]+)/i,
  'Samsung Internet': /samsungbrowser\/([\d.]+)/i,
  Opera: /(?:opr|opera)\/([\d.]+)/i,
  Firefox: /(?:firefox|fxios)\/([\d.]+)/i,
  'Chrome WebView': /; wv\).*chrome\/([\d.]+)/i,
  Chrome: /(?:chrome|crios)\/([\d.]+)/i,
  Safari: /version\/([\d.]+).*safari/i,
  WebKit: /applewebkit\/([\d.]+)/i,
};
const devices = { tablet: /ipad|tablet/i, mobile: /mobi|iphone|ipod|android|harmonyos|kaios|windows phone/i };

function find(text: string, programs: Readonly<Record<string, RegExp>>): Program | undefined {
  for (const [name, pattern] of Object.entries(programs)) {
    const found = pattern.exec(text);
    if (found) return { name, version: found[1]?.replaceAll('_', '.') };
  }
  return undefined;
}

export const readUserAgent = (text: string): UserAgent => ({
  browser: find(text, browsers),
  os: find(text, systems),
  device: find(text, devices)?.name as UserAgent['device'],
});
