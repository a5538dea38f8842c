import type { Endpoints } from '../api.ts'

export const workEndpoints: Endpoints = () => {}
