import { join } from 'node:path';
import { accountIds, readAccount } from '../../../app/scripts/accounts';

const accounts = join(__dirname, '../../../app/accounts');

interface Palette {
  primary: string;
  primaryText: string;
  primaryLight: string;
  primaryTextLight: string;
  primaryDark: string;
  primaryTextDark: string;
  secondary: string;
  secondaryText: string;
  secondaryLight: string;
  secondaryTextLight: string;
  secondaryDark: string;
  secondaryTextDark: string;
}

export type EmblemShape = 'apple' | 'bird' | 'sunflower' | 'flag' | 'sun';

/** What customers see: a name, an emblem and colours. A retailer has its own brand, and can have more as "flags". */
export interface Brand {
  id: string;
  name: string;
  emblem: EmblemShape;
  palette: Palette;
}

export interface Retailer extends Brand {
  /** Whether the retailer has the shop and the club. */
  shop: boolean;
  club: boolean;
  domain: string;
  phone: string;
  whatsapp: string;
  flags: Brand[];
}

const paletteOf = (tags: Record<string, string>): Palette => ({
  primary: tags.PRIMARY_COLOR,
  primaryText: tags.PRIMARY_COLOR_TEXT,
  primaryLight: tags.PRIMARY_COLOR_LIGHT,
  primaryTextLight: tags.PRIMARY_COLOR_TEXT_LIGHT,
  primaryDark: tags.PRIMARY_COLOR_DARK,
  primaryTextDark: tags.PRIMARY_COLOR_TEXT_DARK,
  secondary: tags.SECONDARY_COLOR,
  secondaryText: tags.SECONDARY_COLOR_TEXT,
  secondaryLight: tags.SECONDARY_COLOR_LIGHT,
  secondaryTextLight: tags.SECONDARY_COLOR_TEXT_LIGHT,
  secondaryDark: tags.SECONDARY_COLOR_DARK,
  secondaryTextDark: tags.SECONDARY_COLOR_TEXT_DARK,
});

const colours = (primary: string[], secondary: string[]): Palette => ({
  primary: primary[0],
  primaryText: primary[1],
  primaryLight: primary[2],
  primaryTextLight: primary[3],
  primaryDark: primary[4],
  primaryTextDark: '#FFFFFF',
  secondary: secondary[0],
  secondaryText: secondary[1],
  secondaryLight: secondary[2],
  secondaryTextLight: secondary[3],
  secondaryDark: secondary[4],
  secondaryTextDark: '#FFFFFF',
});

const threeFlags: Brand[] = [
  {
    id: 'hiper',
    name: 'Hiper Bandeira',
    emblem: 'flag',
    palette: paletteOf(readAccount(accounts, 'tresbandeiras')),
  },
  {
    id: 'bairro',
    name: 'Bandeira do Bairro',
    emblem: 'flag',
    palette: colours(
      ['#00727A', '#FFFFFF', '#DCF2F2', '#00545A', '#004B50'],
      ['#FFB52E', '#2B1C00', '#FFF0D1', '#6B4500', '#7A5200'],
    ),
  },
  {
    id: 'atacado',
    name: 'Bandeira Atacado',
    emblem: 'flag',
    palette: colours(
      ['#C43A1E', '#FFFFFF', '#FCE6E0', '#8F2410', '#7A1F0D'],
      ['#26324D', '#FFFFFF', '#E5E9F2', '#26324D', '#161E30'],
    ),
  },
];

/** Data of the sample retailers that isn't in their account files. */
const samples: Partial<Record<string, Partial<Retailer>>> = {
  pomarim: {
    emblem: 'apple',
    phone: '(19) 3255-0140',
    whatsapp: '(19) 99155-0140',
  },
  azulao: {
    emblem: 'bird',
    club: false,
    phone: '(41) 3322-0180',
    whatsapp: '(41) 99122-0180',
  },
  girassol: {
    emblem: 'sunflower',
    shop: false,
    phone: '(62) 3224-0160',
    whatsapp: '(62) 99124-0160',
  },
  tresbandeiras: {
    emblem: 'flag',
    shop: false,
    phone: '(71) 3330-0130',
    whatsapp: '(71) 99130-0130',
    flags: threeFlags,
  },
  fechado: {
    shop: false,
    club: false,
    domain: 'aurora.example',
    phone: '(11) 3077-0110',
    whatsapp: '(11) 99177-0110',
  },
};

/** An account file is enough for a new retailer: it gets a shop, a club and the first sample's stores. */
export const retailers = accountIds(accounts).map((id): Retailer => {
  const values = readAccount(accounts, id);
  return {
    id,
    name: values.APP_NAME,
    emblem: 'sun',
    palette: paletteOf(values),
    shop: true,
    club: true,
    domain: `${id}.example`,
    phone: '(19) 3255-0100',
    whatsapp: '(19) 99155-0100',
    flags: [],
    ...samples[id],
  };
});

/** Finds the retailer of an account. "pomarim-7" is a separate copy of Pomarim, so that tests can run side by side. */
export const findRetailer = (account: string) =>
  retailers.find(({ id }) => account === id) ?? retailers.find(({ id }) => account.startsWith(`${id}-`));
