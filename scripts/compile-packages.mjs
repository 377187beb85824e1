import { compilePackages } from './lib.mjs';

compilePackages();
