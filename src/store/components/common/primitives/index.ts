export { PictureGround as ImageBackgroundComponent } from '@/device/picture/PictureGround';
export { LiveText } from '@/device/speech/LiveText';

export { Icons } from '../Icons/kitIcons';

export { Button, ButtonLoading } from './Button';
export { Grid } from './Grid';
export { Image } from './Image';
export { Input } from './Input';
export { Link } from './Link';
export { OptionsListComponent } from './OptionsListComponent';
export { OtpCode } from './OtpCode';
export { Quantity } from './Quantity';
export { Text } from './Text';
