namespace Game.Meta;

/// <summary>The resources that inner arts give, by their keys in the configuration.</summary>
public static class MindResource
{
    public const string Gold = "gold";
    public const string Gem = "gem";
    public const string Iron = "iron";
    public const string Honor = "honor";
    public const string Contribution = "contribution";

    public static IReadOnlyDictionary<string, int> Ids { get; } = new Dictionary<string, int>
    {
        [Gold] = Resource.Gold,
        [Gem] = Resource.Gem,
        [Iron] = Resource.Iron,
        [Honor] = Resource.Honor,
        [Contribution] = Resource.Contribution,
    };
}
