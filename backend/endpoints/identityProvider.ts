/*
 * Has the shape of an endpoint group but registers no routes.
 */
import type { Endpoints } from '../api.ts'

export const identityProvider: Endpoints = () => {}
