import type { Endpoints } from '../api.ts'

export const homeEndpoints: Endpoints = () => {}
