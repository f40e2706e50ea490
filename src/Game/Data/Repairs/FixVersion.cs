namespace Game.Data;

/// <summary>The versions that repair saves of earlier ones.</summary>
public static class FixVersion
{
    public const string V_1_10_0 = "1.10.0";
    public const string V_1_10_1 = "1.10.1";
    public const string V_1_25_2 = "1.25.2";
    public const string V_1_32_2 = "1.32.2";
    public const string V_1_33_0 = "1.33.0";
}
