/** Whether the machine is in that state now. */
export declare function useAuth(question: { machineName: string; pointer: string }): boolean;
