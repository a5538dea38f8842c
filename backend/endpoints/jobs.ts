import type { Endpoints } from '../api.ts'

export const jobEndpoints: Endpoints = () => {}
