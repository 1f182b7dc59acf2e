// What stands first here runs as soon as its own code is there, while the browser reads the rest (scripts/splitScript.ts).
import './requestStart';
import { registerRootComponent } from 'expo';
import App from './App';

registerRootComponent(App);
