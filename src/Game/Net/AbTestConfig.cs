namespace Game.Net;

public static class AbTestValue
{
    public const string a = "easy";
    public const string b = "difficult";
}

/// <summary>The player's group in tests with two groups of players.</summary>
public sealed partial class AbTestConfig
{
    public string value { get; set; } = "";

    public void initialize() => value = AbTestValue.a;
}
