import './build-web.mjs';
import './server.mjs';
