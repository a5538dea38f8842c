import type { Endpoints } from '../api.ts'

export const authEndpoints: Endpoints = () => {}
