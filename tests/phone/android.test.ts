import { walk } from './walk';

walk('android');
