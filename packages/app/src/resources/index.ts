import { Icons } from './icons/Icons';
import { Arrow, Store, Ticket } from './icons/shopIcons';
import {
  AppleStore,
  CloudflareSecurityCertificate,
  GoogleSecurityCertificate,
  PlayStore,
} from './illustrations/badges';
import { Marker } from './illustrations/Marker';
import { Money } from './illustrations/Money';
import { NotFound } from './illustrations/NotFound';
import { NotFoundOffer } from './illustrations/NotFoundOffer';
import { PicPay } from './illustrations/PicPay';
import { LineLogo } from './logos';

export { Icons } from './icons/Icons';
export type { Picture, PictureProps } from './picture';

/** The app's own pictures. Each is a component that draws an SVG. */
export const ImageResources = {
  Arrow,
  Store,
  Marker,
  Ticket,
  PicPay,
  Money,
  LogoMobile: LineLogo,
  Icons,
  NotFound,
  NotFoundOffer,
  LogoMenu: LineLogo,
  PlayStore,
  AppleStore,
  GoogleSecurityCertificate,
  CloudflareSecurityCertificate,
} as const;
