using System.Text.Json.Serialization;

namespace LanternMarch;

// The tables hold these by name.

[JsonConverter(typeof(JsonStringEnumConverter<MOVE_TYPE>))]
public enum MOVE_TYPE { Arc = 0, Linear = 1, Override = 2 }

/// <summary>What a shot does whose target is gone.</summary>
[JsonConverter(typeof(JsonStringEnumConverter<LOSE_TARGET>))]
public enum LOSE_TARGET { Disappear = 0, Burst = 1, Tracing = 2 }

[JsonConverter(typeof(JsonStringEnumConverter<BURST_CONDITION>))]
public enum BURST_CONDITION { OnlyTarget = 0, NotOnlyTarget = 1, Arrived = 2 }

[JsonConverter(typeof(JsonStringEnumConverter<BURST_POINT>))]
public enum BURST_POINT { Collider = 0, BodyRandom = 1, Spot = 2, Anchor = 3 }
