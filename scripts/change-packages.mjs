import { changePackages } from './lib.mjs';

changePackages();
