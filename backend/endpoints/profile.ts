import type { Endpoints } from '../api.ts'

export const profileEndpoints: Endpoints = () => {}
