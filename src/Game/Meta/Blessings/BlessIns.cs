namespace Game.Meta;

/// <summary>A blessing that lies on the hero.</summary>
// TODO: growth - blessings
public partial class BlessIns : IHeroGain
{
    /// <summary>The event that gave it.</summary>
    public string? source { get; private set; }

    public void startWithUnit(Hero hero, BlessData data, string source) => this.source = source;

    public void stop() { }
}

// TODO: growth - blessings
public partial class BlessData
{
    public int id { get; init; }
}
