import './navigator';

export * from 'pixi.js';
