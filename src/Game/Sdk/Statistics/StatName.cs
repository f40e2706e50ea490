namespace Game.Sdk;

/// <summary>Keys of the back ends, and the names of their files.</summary>
public static class StatName
{
    public const string Attribution = "attribution";
    public const string Mobile = "mobile";
    public const string Events = "events";
}
