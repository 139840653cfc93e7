/*
 * Gathers the five language editions into one array, re-exports their types and offers a splitter
 * for their line-based texts.
 */
import {de} from './de';
import type {Edition} from './edition';
import {en} from './en';
import {es} from './es';
import {fr} from './fr';
import {it} from './it';

export type {Edition, Section} from './edition';

/**
 * A new language needs its import and its place here, since code that walks this array meets the
 * editions in this order.
 */
export const EDITIONS: Edition[] = [fr, en, de, es, it];

/**
 * The trim removes the line breaks just inside the backticks, and the filter drops empty lines
 * between entries, so blank text gives an empty array. A line holding just spaces in the middle
 * survives, because a string of spaces is truthy. Text that separates its parts by empty lines
 * loses those borders here.
 */
export const linesOf = (text: string): string[] => text.trim().split('\n').filter(Boolean);
