import '@expo/metro-runtime';
// First, and in a file of its own (scripts/pack.mjs), so that it runs while the views are still loading.
import '@/app/start';
import { registerRootComponent } from 'expo';
import { App } from '@/app/App';

registerRootComponent(App);
