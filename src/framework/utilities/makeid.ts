export declare function makeid(length: number): string;
