namespace LanternMarch.DirizuroCommon;

/// <summary>Whatever a delayed call wants to know. Fill in what it needs.</summary>
public record struct DelayParam
{
    public bool flag1, flag2, flag3, flag4, flag5, flag6, flag7, flag8, flag9;
    public int int1, int2, int3, int4, int5, int6, int7, int8, int9;
    public float float1, float2, float3, float4, float5, float6, float7, float8, float9;
    public System.Numerics.Vector3 pos1, pos2, pos3, pos4, pos5, pos6, pos7, pos8, pos9;
    public string? string1, string2, string3, string4, string5, string6, string7, string8, string9;
}
