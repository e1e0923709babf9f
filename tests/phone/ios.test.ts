import { walk } from './walk';

walk('ios');
