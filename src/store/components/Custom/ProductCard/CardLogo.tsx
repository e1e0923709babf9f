import type { ComponentProps } from 'react';

import { settings } from '@/device/settings';
import { Image } from '@/store/components/common/primitives';

interface CardLogoProps extends Pick<ComponentProps<typeof Image>, 'width' | 'height' | 'style'> {
  /** Whether the price is that of the chain's own credit card, and not of its partner's. */
  isOwn: boolean;
  hasOwnLogo?: boolean;
}

const own = `${settings.NORVANTA_ASSET_HOST}/arquivos/TC-norvanta.svg`;
const partner = `${settings.NORVANTA_IMAGE_HOST}/arquivos/Tcodensa.png`;

/** The logo of the credit card with which a customer pays the price beside it. */
export const CardLogo = ({ isOwn, hasOwnLogo = isOwn, ...look }: CardLogoProps) => (
  <Image
    src={hasOwnLogo ? own : partner}
    width={23}
    height={18}
    label={isOwn ? 'con tarjeta Norvanta' : 'con tarjeta Codensa'}
    {...look}
  />
);
